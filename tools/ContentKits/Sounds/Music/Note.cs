namespace VEM.ContentBuilding.Sounds;

/// <summary>A note of a piece, ready to be played by its instrument.</summary>
/// <param name="At">Seconds from the beginning of the piece.</param>
/// <param name="Seed">The same for the same note each time the piece repeats.</param>
readonly record struct Note(Track Track, double At, double Seconds, int Pitch, double Strength, int Seed);
