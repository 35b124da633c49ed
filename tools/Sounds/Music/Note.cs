namespace VEM.ContentBuilding.Sounds;

/// <summary>A note of a piece, ready to be played.</summary>
/// <param name="At">Seconds from the beginning.</param>
/// <param name="Seed">The same for the same note whenever the piece comes round to it.</param>
readonly record struct Note(Track Track, double At, double Seconds, int Pitch, double Strength, int Seed);
