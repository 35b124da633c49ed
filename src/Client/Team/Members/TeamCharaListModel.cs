using static VEM.Core.SaveManager.Key;

namespace VEM.Team;

/// <summary>
/// The list from which the player chooses a team's five characters. Each can be in the team only once, and at most one can be borrowed from
/// a friend.
/// </summary>
public class TeamCharaListModel : TeamListModel
{
    const int Places = TeamModel.UnitPlaces;

    readonly TeamSelection scene;

    /// <param name="borrowed">The friend's character in the team. The list removes her, so the player has to borrow her again.</param>
    public TeamCharaListModel(TeamSelection scene, UnitFilterType? hiddenGroup = null, TeamCharaFriendData? borrowed = null)
        : base(
            UnitListUtiility.Store(ChrTeamListSort, ChrTeamListSort_Order, ChrTeamListFilter),
            UnitListUtiility.Choices,
            (int?)hiddenGroup
        )
    {
        this.scene = scene;
        Ids = [.. Ids.Where(id => id != borrowed?.UnitId)];
        // The list is created again after a detail page. The player may have emptied the team before that.
        scene.WasEmpty ??= IsEmpty;
    }

    public override UnitType Kind => UnitType.Chara;
    public override TextType Title => TextType.SELECT_UNIT_TO_EDIT;
    public override string Hint => MarkedPlace is null ? "タップで編成・仲間をドラッグで入れ替え" : "変更中の仲間と入れ替わります";
    public override IReadOnlyList<RosterEntry?> Members => [.. Ids.Select(MemberOf)];

    /// <summary>
    /// The place whose member the next chosen character replaces; null for none. In a full team it can be the place that was filled last.
    /// </summary>
    public override int? MarkedPlace => scene.ReplacedUnitId != 0 && Ids.IndexOf(scene.ReplacedUnitId) is >= 0 and var place ? place : null;

    /// <summary>
    /// Whether the team can be saved. A team that was empty needs a member first: a character who is only selected hasn't joined, so the
    /// player would save an empty team.
    /// </summary>
    public override bool CanAccept => base.CanAccept && !(scene.WasEmpty == true && IsEmpty);

    /// <summary>The member that is borrowed from a friend; null for none.</summary>
    public TeamCharaFriendData? FriendChara { get; private set; }

    /// <summary>The ids in the team. There are always five, with 0 for the empty places at the end.</summary>
    List<int> Ids
    {
        get => [.. scene.SelectTeamUnitIds.Value];
        set => scene.SelectTeamUnitIds.Value = [.. value.Where(id => id != 0).Concat(new int[Places]).Take(Places)];
    }

    UnitModel? MemberOf(int id) =>
        id == FriendChara?.UnitId
            ? Rentals.Cast<UnitModel>().FirstOrDefault(unit => unit.GetIdValue() == id && unit.FriendUserId == FriendChara.FriendId)
            : Own.Cast<UnitModel>().FirstOrDefault(unit => unit.GetIdValue() == id);

    protected override (RosterEntry[] Own, RosterEntry[] Rentals) Read(TeamUnitListEntity answer) =>
        (Units(answer.unit_list), Units(answer.rental_unit_list?.unit_list));

    static RosterEntry[] Units(UnitEntity[]? records) => [.. (records ?? []).Select(record => UnitModel.Of(record))];

    protected override bool IsAssigned(RosterEntry entry) => scene.SelectTeamUnitIds.Value.Contains(entry.GetIdValue());

    protected override IEnumerable<RosterEntry> ArrangeOwn()
    {
        foreach (UnitModel unit in Rentals.Cast<UnitModel>())
            unit.SortType = (UnitSortType)Settings.SortType;
        return UnitListUtiility.Arrange(Own.Cast<UnitModel>(), InForce);
    }

    public static bool CanFight(RosterEntry row) => row is UnitModel { IsUsed: false, IsProhibited: false };

    bool IsFull => !Ids.Contains(0);
    bool IsEmpty => Ids.All(id => id == 0);

    public override bool Pick(RosterEntry row)
    {
        bool replaces = MarkedPlace is not null;
        int place = MarkedPlace ?? Ids.IndexOf(0);
        if (place < 0 || !CanFight(row) || !Put(place, row))
            return false;
        scene.ReplacedUnitId = replaces && IsFull ? row.GetIdValue() : 0;
        Arrange();
        return true;
    }

    /// <summary>Makes the next chosen character fill an empty place, instead of replacing the marked member.</summary>
    public void RemoveMark()
    {
        scene.ReplacedUnitId = 0;
        Arrange();
    }

    public override string? Hindrance(RosterEntry row) =>
        row.Assigned || !CanFight(row) ? null
        : IsFull && MarkedPlace is null ? "チームがいっぱいです。\n入れ替える仲間を、上のチームからタップしてはずしてください。"
        : "レンタルできるのは、ひとりまでです。";

    /// <summary>Puts a row's character into a place, even if it is filled.</summary>
    /// <returns>False if the character is already in the team, or would be the second borrowed one.</returns>
    public bool Put(int place, RosterEntry row)
    {
        List<int> ids = Ids;
        bool keepsFriend = FriendChara is not null && ids[place] != FriendChara.UnitId;
        if (row.Assigned || (row.IsRental && keepsFriend))
            return false;
        ids[place] = row.GetIdValue();
        scene.ReplacedUnitId = 0;
        if (row.IsRental)
            FriendChara = new(row.GetIdValue(), ((UnitModel)row).FriendUserId, place);
        Change(ids);
        return true;
    }

    public void Swap(int place, int other)
    {
        List<int> ids = Ids;
        (ids[place], ids[other]) = (ids[other], ids[place]);
        Change(ids);
    }

    public override void TakeOut(int place)
    {
        scene.ReplacedUnitId = 0;
        Change([.. Ids.Where((_, each) => each != place)]);
    }

    void Change(List<int> ids)
    {
        Ids = ids;
        FriendChara = FriendChara is { } friend && Ids.IndexOf(friend.UnitId) is >= 0 and var place ? friend with { Index = place } : null;
        Arrange();
    }
}
