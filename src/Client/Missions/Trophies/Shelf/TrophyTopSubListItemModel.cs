namespace VEM.Missions;

/// <summary>One board of the shelf. Its id is its position.</summary>
public sealed class TrophyTopSubListItemModel(int position, TrophyEventDataModel[] events) : PlainListItemModel(position)
{
    public const int Slots = 4;

    public TrophyEventDataModel[] Events => events;

    /// <summary>The stars rest while a trophy's detail is open.</summary>
    public bool IsStarEffect { get; set; } = true;
}
