namespace VEM.Server;

/// <summary>One scenario, or one battle in its place.</summary>
/// <param name="Stones">Paid for the first reading; the prologue pays none, as most have read it in the tutorial.</param>
/// <param name="Label">Where it begins in its story's file; a battle has none.</param>
/// <param name="After">An episode of another story that must be read first.</param>
/// <param name="Stage">Of the main quest; it must be cleared first.</param>
/// <param name="Love">The love level that opens a character's episode.</param>
/// <param name="Key">What opens an event's episode, in the place of every other condition.</param>
/// <param name="Stills">The pictures that reading it adds to the album.</param>
/// <param name="EventStage">Of an event; it must have been cleared first, in any run.</param>
/// <param name="Lesson">The step of the tutorial that plays it too.</param>
/// <param name="Waits">What has to happen in its event first, as players are told it. The event releases it.</param>
public sealed record Episode(
    int Id,
    string Title,
    int Stones = 0,
    string Label = "",
    [KeyOf(typeof(EpisodeTable))] int After = 0,
    [KeyOf(typeof(MainQuestTable))] int Stage = 0,
    int Love = 0,
    Reward? Key = null,
    EpisodeBattle? Battle = null,
    Still[]? Stills = null,
    int EventStage = 0,
    int Lesson = 0,
    string? Waits = null
)
{
    public Story Story => EpisodeTable.StoryOf(this);

    /// <summary>In its story, from 1.</summary>
    public int Number => Array.IndexOf(Story.Episodes, this) + 1;
}

/// <summary>It is fought by those whom the tale has brought there, whoever the player has.</summary>
public sealed record EpisodeBattle([KeyOf(typeof(EncounterTable))] string Encounter, int Level, OwnedCharacter[] Team);

public sealed record Still(int Id, string Title);
