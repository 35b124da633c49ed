using System.Text.Json;

namespace VEM.Tutorial;

/// <summary>The messages and the battles of the tutorial.</summary>
public sealed class TutorialDataObject
{
    static readonly JsonSerializerOptions json = new() { ReadCommentHandling = JsonCommentHandling.Skip };

    public MessageData[] Messages { get; set; } = [];

    /// <summary>The demo battle, and the three battles with lessons.</summary>
    public BattleData[] Battles { get; set; } = [];

    public static TutorialDataObject Load() =>
        JsonSerializer.Deserialize<TutorialDataObject>(Resources.Load<string>("Script/Common/Tutorial")!, json)!;
}

/// <summary>The stage and the team of a battle in the tutorial.</summary>
public sealed record BattleData(int StageId, int TeamId);
