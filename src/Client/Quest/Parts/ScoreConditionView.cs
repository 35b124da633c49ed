namespace VEM.Quest;

/// <summary>One thing that a rank asks for.</summary>
public sealed record QuestScoreConditionModel(int Rank, int Type, int Score, string Detail);

/// <summary>A line that shows a <see cref="QuestScoreConditionModel"/>; it is hidden for a type that has no picture.</summary>
[FromTemplate]
public sealed class ScoreConditionView : Component
{
    /// <summary>By type; the first is never shown.</summary>
    [FromTemplate]
    Sprite[] srcs = [];

    Image render = null!;
    VEMTextLabel conditionText = null!;

    public void UpdateView(int type, string text)
    {
        Object.SetActive(type > 0 && type < srcs.Length);
        render.Sprite = srcs.ElementAtOrDefault(type);
        conditionText.SetText(text);
    }
}
