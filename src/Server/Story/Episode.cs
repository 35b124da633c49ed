namespace VEM.Server;

/// <summary>One episode of a story: a scenario or a battle.</summary>
/// <param name="Stones">
/// The stones for the first reading. The prologue gives none, because most players have already read it in the tutorial.
/// </param>
/// <param name="Label">The label in the story's file at which it begins; a battle has none.</param>
/// <param name="After">An episode of another story that must be read first.</param>
/// <param name="Stage">The stage of the main quest that must be cleared first.</param>
/// <param name="Love">The love level that unlocks a character's episode.</param>
/// <param name="Key">The price that unlocks an event's episode. It replaces all other conditions.</param>
/// <param name="Stills">The pictures that reading it unlocks in the album.</param>
/// <param name="EventStage">The event stage that must have been cleared first, in any run of the event.</param>
/// <param name="Lesson">The step of the tutorial that shows the same episode.</param>
/// <param name="Waits">The text of a condition that its event checks. The event unlocks the episode.</param>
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

    /// <summary>Its number in its story, from 1.</summary>
    public int Number => Array.IndexOf(Story.Episodes, this) + 1;
}

/// <summary>A battle with a prepared team, which doesn't depend on the player's characters.</summary>
public sealed record EpisodeBattle([KeyOf(typeof(EncounterTable))] string Encounter, int Level, OwnedCharacter[] Team);

public sealed record Still(int Id, string Title);
