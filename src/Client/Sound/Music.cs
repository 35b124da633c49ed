namespace VEM.Sound;

/// <summary>
/// The file names of a piece of music. Without a loop, the intro itself is repeated if <paramref name="Repeats"/> is set.
/// </summary>
readonly record struct Music(string Intro, string Loop = "", bool Repeats = true);
