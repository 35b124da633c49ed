namespace VEM.Sound;

/// <summary>A piece of music by the names of its files. Without a loop the one file repeats.</summary>
readonly record struct Music(string Intro, string Loop = "", bool Repeats = true);
