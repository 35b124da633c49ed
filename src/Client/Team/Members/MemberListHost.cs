namespace VEM.Team;

/// <summary>What differs for the list of members between the team menu and a quest. It is made anew for each visit.</summary>
public abstract class MemberListHost
{
    public static MemberListHost Of(TeamSelection scene) =>
        scene is QuestRootModel quest ? new QuestMemberListHost(quest) : new MenuMemberListHost((TeamRootModel)scene);

    /// <summary>How many sisters may still be borrowed; none where nobody can be borrowed at all.</summary>
    public virtual (int Left, bool IsUnlimited)? Rentals => null;
    public virtual bool IsEffectOff => false;
    public virtual UnitFilterType? HiddenFilterGroup => null;

    /// <summary>The friend's character in the team.</summary>
    public virtual TeamCharaFriendData? Friend
    {
        get => null;
        set { }
    }

    /// <summary>The detail page of the kind that the scene shows.</summary>
    public abstract Enum DetailPage { get; }

    /// <summary>Sets music and footer.</summary>
    public abstract Task Enter();

    public abstract void OpenDetail();

    public abstract void BackToTeam();

    /// <summary>The way back to the list from another screen.</summary>
    public abstract HistoryModel WayBack(int selectedId, IReadOnlyList<int> memberIds);
}
