namespace VEM.Vote;

/// <summary>A rank in golden digits, with its English ending such as "st".</summary>
[FromTemplate]
public sealed class VoteRankView : Component
{
    const int Th = 3;

    SpriteCounterView rankCounter = null!;

    /// <summary>The scale by the number of digits. The last value is used for all longer numbers.</summary>
    [FromTemplate]
    float[] RankScales = [];

    /// <summary>Returns the index of the rank's English ending in "st, nd, rd, th".</summary>
    public static int SuffixOf(int rank) => rank is not (11 or 12 or 13) && (rank % 10 is 1 or 2 or 3) ? rank % 10 - 1 : Th;

    public void UpdateRank(int rank)
    {
        Object.SetActive(rank > 0);
        if (rank <= 0)
            return;
        rankCounter.UpdateItemUnitType(SuffixOf(rank));
        rankCounter.SetCount(rank, isComma: true);
        rankCounter.Place.LocalScale = new Vector3(RankScales[Math.Min($"{rank}".Length, RankScales.Length) - 1]);
    }
}
