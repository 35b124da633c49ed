namespace VEM.Quest;

/// <summary>
/// The conditions of the clear ranks, from the highest rank down. The list ends before the first rank without conditions.
/// </summary>
[FromTemplate]
public sealed class PopupStageRankView : Component
{
    SceneObject[] blocks = [];
    Image[] conditionMark = [];
    VEMTextLabel[] conditionText = [];

    /// <summary>The marks of the ranks, from <see cref="lowestRank"/> up.</summary>
    [FromTemplate]
    Sprite[] marks = [];

    [FromTemplate]
    int lowestRank;

    public void UpdateScoreCondition(QusetStageDetailRankConditionEntity[] conditions)
    {
        ILookup<int, string> texts = conditions.ToLookup(condition => condition.rank, condition => condition.detail);
        int highest = conditions.Select(condition => condition.rank).DefaultIfEmpty().Max();
        bool isListed = true;
        for (int i = 0; i < blocks.Length; i++)
        {
            int rank = highest - i;
            isListed &= texts.Contains(rank);
            blocks[i].SetActive(isListed);
            conditionText[i].SetText(string.Join('\n', texts[rank]));
            conditionMark[i].Sprite = marks.ElementAtOrDefault(rank - lowestRank);
        }
    }
}
