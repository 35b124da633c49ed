using System.Text.Json;

namespace VEM.Title;

/// <summary>What the tutorial says, and where its battles are fought.</summary>
public sealed class TutorialDataObject
{
    static readonly JsonSerializerOptions json = new() { ReadCommentHandling = JsonCommentHandling.Skip };

    public MessageData[] Messages { get; set; } = [];

    /// <summary>The demo battle and the three that teach.</summary>
    public BattleData[] Battles { get; set; } = [];

    public static TutorialDataObject Load() =>
        JsonSerializer.Deserialize<TutorialDataObject>(Resources.Load<string>("Script/Common/Tutorial")!, json)!;
}

/// <summary>Where a tutorial battle is fought, and by whom.</summary>
public sealed record BattleData(int StageId, int TeamId);
