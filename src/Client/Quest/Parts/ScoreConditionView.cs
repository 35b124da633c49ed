namespace VEM.Quest;

/// <summary>A condition for a clear rank.</summary>
public sealed record QuestScoreConditionModel(int Rank, int Type, int Score, string Detail);

/// <summary>A line that shows a <see cref="QuestScoreConditionModel"/>. It is hidden for types without a picture.</summary>
[FromTemplate]
public sealed class ScoreConditionView : Component
{
    /// <summary>The pictures, by type. The first one is never shown.</summary>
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
