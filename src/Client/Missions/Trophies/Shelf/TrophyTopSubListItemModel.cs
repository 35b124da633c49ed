namespace VEM.Missions;

/// <summary>One board of the trophy shelf. Its id is its index.</summary>
public sealed class TrophyTopSubListItemModel(int position, TrophyEventDataModel[] events) : PlainListItemModel(position)
{
    public const int Slots = 4;

    public TrophyEventDataModel[] Events => events;

    /// <summary>Whether the stars on this board twinkle. They don't while the detail of a trophy is open.</summary>
    public bool IsStarEffect { get; set; } = true;
}
