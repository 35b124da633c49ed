namespace VEM.Sound;

/// <summary>The file names of a piece of music. Without a loop, the intro itself repeats.</summary>
readonly record struct Music(string Intro, string Loop = "", bool Repeats = true);
