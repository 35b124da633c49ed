using VEM.Server;

namespace VEM.Tests;

/// <summary>Tests of the list of team members. The screens before and after it are stand-ins.</summary>
public sealed class MemberListTests : QuestSceneTestBase
{
    const int Elder = Mariela,
        Younger = Noetta;

    /// <summary>
    /// These equal what the server has saved for teams 1 and 2, which the tests rely on when they
    /// expect an unsaved edit to leave Saved unchanged. The first has no free place, the second has
    /// two.
    /// </summary>
    static readonly int[] full = [Akari, Ruri, Kohaku, Uta, Sora];
    static readonly int[] three = [Jin, Chitose, Sora];

    public MemberListTests() => GameManager.Instance.SetSubTutorialFlgs(SubTutorialSceneType.Team, true);

    TeamListView Page => play.Find<TeamListView>()!;
    /// <summary>
    /// Free places are not active and are left out, so the length is the number of members, and an
    /// index beyond them throws. It is read anew on each call, so a slot has to be kept in a
    /// variable if it is needed after its member has left.
    /// </summary>
    AssigndUnitItemView[] Slots => [.. Page.assigneds.Object.GetAllInChildren<AssigndUnitItemView>().Where(slot => slot.Object.IsActive)];
    int[] Drawn => [.. Slots.Select(slot => slot.CharaId)];
    /// <summary>
    /// Holds the rows that are active now, so Row throws for a character without one.
    /// </summary>
    UnitListItemView[] Rows => [.. Page.list.CurrentList.GetItemViews().OfType<UnitListItemView>().Where(row => row.Object.IsActive)];

    bool CanAccept => play.Find("決定")!.GetInParents<VEMButton>()!.interactable;

    /// <summary>
    /// Reads the server's team, not the draft on the page.
    /// </summary>
    Server.Team Saved(int id) => play.Arrange(call => call.Player.Get<TeamBook>().Get(TeamSet.Ordinary, id));

    /// <summary>
    /// Team 1 comes with two sisters, the other teams with none.
    /// </summary>
    static PreparetionTopPresenterElementsModel Entry(
        int teamId,
        int[] members,
        TeamSubPresenterType list = TeamSubPresenterType.SelectChara
    ) =>
        new((int)list, 0, [])
        {
            SelectTeamId = teamId,
            AssigndList = members,
            AssigndSisterList = teamId == 1 ? [new(Elder, 0), new(Younger, 0)] : [],
        };

    IDisposable Open(PreparetionTopPresenterElementsModel entry)
    {
        IDisposable pages = TestMemberPage.StandIn(play, TeamSubPresenterType.Top, TeamSubPresenterType.Detail);
        play.GoTo(Presenter.Team, entry);
        return pages;
    }

    static Vector2 Middle(Component part) => part.Place.ToWorld(part.Place.Rect.Center);

    UnitListItemView Row(int id) => Rows.First(row => row.CharaId == id);

    void Tap(Component part)
    {
        play.Host.Tap(Middle(part));
        play.Host.Run(0.6);
    }

    /// <summary>Opens the detail page of a character in the list, and returns from it.</summary>
    void VisitDetail(int id)
    {
        // Counted before the list is left. The detail page must offer as many characters as the
        // list had rows.
        int everyone = Rows.Length;
        play.Hold(Row(id).Shown!.Name, near: "list");
        play.WaitFor($"Detail {id} of {everyone}");
        play.Back();
    }

    void Drag(Component from, Component to)
    {
        // The 20 units to the side give a drag from a slot onto itself some movement; otherwise it
        // would start and end at the same point.
        play.Host.Drag(Middle(from), Middle(to) + new Vector2(20, 0));
        play.Host.Run(0.6);
    }

    /// <summary>After half a second without a drag, the press would open the character's detail page.</summary>
    [Fact]
    public void A_slow_hand_drags_a_row_into_the_team()
    {
        using IDisposable pages = Open(Entry(2, three));
        // The many steps make the drag outlast that half second. Place 1 is taken, so Akari
        // replaces Chitose instead of joining.
        play.Host.Drag(Middle(Row(Akari)), Middle(Slots[1]), steps: 600);
        play.Host.Run(0.6);
        Assert.Equal([Jin, Akari, Sora], Drawn);
    }

    [Fact]
    public void Quick_taps_on_two_rows_both_count_on_a_slow_machine()
    {
        using IDisposable pages = Open(Entry(2, three));
        // With frames of 0.125 seconds, the second tap begins less than two frames after the
        // first.
        play.Host.Click([0.125], (Middle(Row(Akari)), 0), (Middle(Row(Uta)), 0.2));
        Assert.Equal([.. three, Akari, Uta], Drawn);
    }

    [Fact]
    public void Quick_taps_on_two_members_both_count_on_a_slow_machine()
    {
        using IDisposable pages = Open(Entry(2, full));
        // Both points are computed before the first tap. The later place goes first: when Uta
        // leaves place 3, Ruri is still on place 1. In the other order, the members behind Ruri
        // would have moved up.
        play.Host.Click([0.125], (Middle(Slots[3]), 0), (Middle(Slots[1]), 0.2));
        Assert.Equal([Akari, Kohaku, Sora], Drawn);
    }

    [Fact]
    public void A_scroll_that_ends_over_the_team_replaces_nobody()
    {
        // With all characters granted, the list is long enough to scroll.
        play.Arrange(call => call.Grant(CharacterTable.All.Select(each => Reward.Character(each.Id))));
        using IDisposable pages = Open(Entry(1, full));
        Drag(Rows[7], Slots[1]);
        Assert.Equal(full, Drawn);
        // Position 1 is the upper end of the list, where Jin's row is in view again.
        Page.list.CurrentList.SetVerticleNormalizedPosition(1);
        play.Settle();
        Drag(Row(Jin), Slots[1]);
        Assert.Equal(full, Drawn);

        // A row near the list's upper end can still be dragged to a free place, although the list scrolls with it.
        Page.list.CurrentList.SetVerticleNormalizedPosition(1);
        play.Settle();
        // Taken before a member leaves, because afterwards the fifth place is free and no longer
        // among Slots.
        AssigndUnitItemView last = Slots[4];
        Tap(Slots[0]);
        Drag(Row(Jin), last);
        Assert.Equal([.. full[1..], Jin], Drawn);
    }

    [Fact]
    public void Members_are_tapped_and_dragged_and_only_accepting_saves()
    {
        using IDisposable pages = Open(Entry(1, full));
        // The team is full, so the tap selects the row but adds nobody.
        Tap(Row(Jin));
        Assert.Equal(full, Drawn);
        Assert.True(Row(Jin).Shown!.IsSelect);

        // Dropping a member on another swaps the two, here Akari and Uta.
        Drag(Slots[0], Slots[3]);
        Assert.Equal([Uta, Ruri, Kohaku, Akari, Sora], Drawn);
        // A drop on the own place or on a row of the list changes nothing.
        Drag(Slots[1], Slots[1]);
        Drag(Slots[1], Row(Sora));
        Assert.Equal([Uta, Ruri, Kohaku, Akari, Sora], Drawn);
        // Jin takes Ruri's place, then the tap on the first slot removes Uta. The tap on Jin's row
        // must not add him a second time, so four members are left.
        Drag(Row(Jin), Slots[1]);
        Tap(Slots[0]);
        Tap(Row(Jin));
        Assert.Equal([Jin, Kohaku, Akari, Sora], Drawn);
        // Now a place is free, and a tap on the row is enough to join. The power on the page must
        // follow the draft, while the server still has the old team.
        Tap(Row(Ruri));
        Assert.True(play.Sees($"{Slots.Sum(slot => ((UnitModel)slot.Shown!).Power)}"));
        Assert.Equal(full, Saved(1).Characters);

        play.Tap("決定");
        Assert.Equal([Jin, Kohaku, Akari, Sora, Ruri], Saved(1).Characters);
        // Saving the characters must not drop the team's sisters.
        Assert.Equal(2, Saved(1).Sisters.Length);
        Assert.False(play.Sees("決定"));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Cancel_and_back_save_nothing(bool byButton)
    {
        using IDisposable pages = Open(Entry(2, three));
        // Removes Jin from the draft, so that there is a change to lose.
        Tap(Slots[0]);
        if (byButton)
            play.Tap("キャンセル");
        else
            play.Back();
        Assert.False(play.Sees("決定"));
        Assert.Equal(three, Saved(2).Characters);
    }

    [Fact]
    public void After_a_refused_save_the_list_works_on()
    {
        using IDisposable pages = Open(Entry(2, three));
        Tap(Row(Akari));
        Refuse(ApiName.TeamUpdate);
        play.Tap("決定");
        // Closes the message about the refusal and not the list, since the accept button is tapped
        // again below. The draft with Akari is still there for the second try.
        play.Back();
        play.Server.Interfere = null;
        play.Tap("決定");
        Assert.Equal([.. three, Akari], Saved(2).Characters);
    }

    [Fact]
    public void An_empty_team_is_accepted_once_somebody_has_joined_and_a_full_one_also_after_all_have_left()
    {
        // A team that was empty from the start can't be accepted while it is empty.
        using (Open(Entry(3, [])))
        {
            Assert.False(CanAccept);
            Tap(Row(Akari));
            Assert.True(CanAccept);
            Tap(Slots[0]);
            Assert.False(CanAccept);
        }
        using (Open(Entry(2, three)))
        {
            // The others move up when the first member leaves, so the same slot is tapped three
            // times.
            foreach (int _ in three)
                Tap(Slots[0]);
            Assert.True(Drawn is [] && CanAccept);
            // The permission to accept the emptied team has to outlast a visit to the detail page.
            VisitDetail(Ruri);
            Assert.True(Drawn is [] && CanAccept);
        }
    }

    [Fact]
    public void A_filter_that_leaves_nobody_stops_the_accepting_and_is_remembered()
    {
        using IDisposable pages = Open(Entry(2, three));
        play.Tap("filterBtn");
        foreach (string button in (string[])["フィルター", "LV3", "闇", "ヒール"])
            play.Tap(button);
        // The list has a button with the same text, so the one near the dialog's title is meant.
        play.Tap("決定", near: "表示設定");
        // Opens the list anew to show that the filter outlives the page.
        play.GoTo(Presenter.Team, Entry(2, three));
        play.Host.Tap(new Vector2(516, -238));
        play.Settle();
        // The list is still open after the tap, with its message that nobody matches.
        Assert.True(play.Sees("該当するOrvaneがいません") && play.Sees("選択されていません"));
        Assert.Equal(three, Drawn);
    }

    [Fact]
    public void A_detail_page_and_the_choice_of_equipment_return_to_the_edited_team()
    {
        using IDisposable pages = Open(Entry(2, three));
        Tap(Slots[0]);
        VisitDetail(Ruri);
        Assert.Equal([Chitose, Sora], Drawn);
        Assert.True(Row(Ruri).Shown!.IsSelect);

        GameManager.Instance.SetSubTutorialFlgs(SubTutorialSceneType.CharaDetailEquip, true);
        // Kept to show below that the list has built a new entry after the change of equipment,
        // instead of showing the old one on.
        RosterEntry? before = Row(Ruri).Shown;
        play.Tap("装備");
        play.Tap("防具");
        play.Tap("Armor");
        play.Tap("装備する");
        Assert.Null(((UnitModel)Row(Ruri).Shown!).Worn(EquipPartType.Armor));
        Assert.Equal([Chitose, Sora], Drawn);
        Assert.NotSame(before, Row(Ruri).Shown);
        play.Tap("決定");
        Assert.Equal([Chitose, Sora], Saved(2).Characters);
    }

    [Fact]
    public void A_sister_moves_to_the_other_place_and_is_taken_out()
    {
        using IDisposable pages = Open(Entry(1, full, TeamSubPresenterType.SelectSister));
        // Outside a quest there is no tab for borrowed sisters.
        Assert.False(play.Sees("レンタル"));
        // Entry leaves the chosen place at 0. The younger sister already stands on place 1, so
        // choosing her for place 0 swaps the two.
        Tap(Row(Younger));
        play.Tap("決定");
        Assert.Equal([new(Younger), new(Elder)], Saved(1).Sisters);
        Assert.Equal(full, Saved(1).Characters);

        // The entry has the elder sister first again, whatever was saved before. Place 1 is
        // therefore the younger one.
        play.GoTo(Presenter.Team, Entry(1, full, TeamSubPresenterType.SelectSister) with { SisterSelectIndex = 1 });
        foreach (string button in (string[])["filterBtn", "フィルター", "闇"])
            play.Tap(button);
        play.Tap("決定", near: "表示設定");
        Assert.True(play.Sees("該当するシスターがいません"));
        // Taking out needs no row, so it works although the filter leaves none. It also saves at
        // once.
        play.Tap("はずす");
        Assert.Equal([new(Elder)], Saved(1).Sisters);
    }

    [Fact]
    public void Each_tab_of_a_sister_names_its_own_skill()
    {
        using IDisposable pages = Open(Entry(1, full, TeamSubPresenterType.SelectSister));
        // Finds out which sister the page shows by her name. Single throws if no sister or more
        // than one is named there.
        SisterSkills skills = SisterSkills.Of(SisterTable.All.Single(who => Told().Contains(who.Name)).Id);
        string[] both = [skills.Active.Name, skills.Support.Name];
        Assert.Equal(both[..1], both.Intersect(Told()));
        play.Tap("チームスキル");
        Assert.Equal(both[1..], both.Intersect(Told()));

        // Reads the active labels anew on each call, so the result follows the chosen tab.
        string[] Told() =>
            [
                .. play.Find<TeamStatusView>()!
                    .Object.GetAllInChildren<Label>()
                    .Where(label => label.Object.IsActive)
                    .Select(label => label.Text),
            ];
    }

    [Theory]
    [InlineData("決定")]
    [InlineData("はずす")]
    public void From_a_stage_one_sister_can_be_borrowed(string button)
    {
        using IDisposable sortie = TestQuestPresenter.StandIn(play, QuestSubPresenterType.TeamTop);
        int lent = SisterRentals.Values.Sisters[0].Id;
        var way = new QuestMainPresenterElementsModel
        {
            QuestType = QuestSubPresenterType.SelectSister,
            QuestCategory = QuestCategory.Main,
            SelectTeamId = 2,
            AssigndList = three,
            AssigndSisterList = [new(lent, 1)],
            SisterSelectIndex = 1,
            SisterRentalCount = 3,
        };
        play.GoTo(Presenter.Quest, way);
        Assert.Equal([lent], Drawn);
        Assert.True(play.Sees("残り3回"));
        play.Tap("レンタル", near: "シスター");
        // Read before the button is tapped, while the list is still there. No row is tapped, so
        // accepting must take this first one.
        int first = Rows[0].CharaId;
        play.Tap(button);
        // If the first row were the sister already lent, both cases would expect the same result.
        Assert.NotEqual(lent, first);
        // Place 1 is being edited and the lent sister is on place 0. Accepting still replaces her,
        // since a team has one borrowed sister. Taking out finds nobody on place 1, so she stays.
        Assert.Equal([new(button == "決定" ? first : lent, IsBorrowed: true)], Saved(2).Sisters);
    }

    [Fact]
    public void A_team_holds_one_borrowed_character_and_each_card_once()
    {
        using var scene = new TeamRootModel();
        // Zero is a free place. Card 9 on place 1 is borrowed from friend 70.
        scene.SelectTeamUnitIds.Value = [1, 9, 2, 0, 0];
        using var list = new TeamCharaListModel(scene, borrowed: new(UnitId: 9, FriendId: 70, Index: 1));
        UnitEntity Card(int id, int lender = 0, int used = 0) =>
            new()
            {
                unit_id = id,
                friend_user_id = lender,
                is_used = used,
            };
        var answer = new TeamUnitListEntity { unit_list = [Card(1), Card(2), Card(3, used: 1), Card(9)] };
        // Cards 1 and 9 are also in the player's own list, and card 9 has two lenders, so an id
        // alone doesn't tell these rows apart.
        answer.rental_unit_list.unit_list = [Card(1, 70), Card(9, 70), Card(9, 71), Card(8, 72)];
        list.InjectData(answer, isEffectOff: false, selectedId: 3);
        RosterEntry used = list.Selected!;
        list.ChangeTab(TeamListModel.RentalTab);
        RosterEntry[] lent = [.. list.Filtered.ListItems.Cast<RosterEntry>()];

        // The calls run from left to right, and each builds on the team the last one left. Card 1
        // is refused because the team has its own. Card 9 of friend 71 replaces the one of friend
        // 70 and lands behind card 2, which gives [1, 9, 2] the order [1, 2, 9]. Card 8 would be a
        // second borrowed one.
        Assert.Equal([false, false, true, false], [list.Pick(used), list.Pick(lent[0]), list.Pick(lent[2]), list.Pick(lent[3])]);
        Assert.Same(lent[2], list.Members[2]);
        // Place 0 has an own card, so card 8 would again be the second borrowed one. On place 2 it
        // replaces the borrowed card and is accepted.
        Assert.Equal([false, true], [list.Put(0, lent[3]), list.Put(2, lent[3])]);
        // Card 8 moves up from place 2 to place 1, and the index of the borrowed character has to
        // follow.
        list.TakeOut(0);
        Assert.Equal(new TeamCharaFriendData(8, 72, Index: 1), list.FriendChara);
        Assert.True(list.Put(1, used));
        Assert.Null(list.FriendChara);
        Assert.Equal([2, 3, 0, 0, 0], scene.SelectTeamUnitIds.Value);
    }

    [Fact]
    public void The_member_who_was_tapped_gives_her_place_to_whoever_is_chosen()
    {
        using var scene = new TeamRootModel { ReplacedUnitId = 2 };
        scene.SelectTeamUnitIds.Value = [1, 2, 3, 4, 5];
        using var list = new TeamCharaListModel(scene);
        var answer = new TeamUnitListEntity { unit_list = [.. Enumerable.Range(1, 8).Select(id => new UnitEntity { unit_id = id })] };
        list.InjectData(answer, isEffectOff: false, selectedId: 0);
        // Unit 2 was tapped, and it stands on place 1.
        Assert.Equal(1, list.MarkedPlace);
        // The next choice replaces the member who was chosen last. If a place was emptied, it is filled before another member is replaced.
        Assert.Equal([true, true], [Pick(6), Pick(7)]);
        Assert.Equal([1, 7, 3, 4, 5], scene.SelectTeamUnitIds.Value);
        // Leaves [7, 3, 4, 5] and a free place. Unit 1 fills it at the end, then the team is full
        // without a marked place, and unit 2 is refused.
        list.TakeOut(0);
        Assert.Equal([true, false], [Pick(1), Pick(2)]);
        Assert.Equal([7, 3, 4, 5, 1], scene.SelectTeamUnitIds.Value);
        Assert.NotNull(list.Hindrance(RowOf(2)));

        bool Pick(int id) => list.Pick(RowOf(id));

        RosterEntry RowOf(int id) => list.Filtered.ListItems.Cast<RosterEntry>().First(row => row.GetIdValue() == id);
    }

    [Fact]
    public void The_way_back_from_the_exchange_keeps_the_edited_place()
    {
        play.StandInFor(Presenter.Shop);
        play.GoTo(Presenter.Team, Entry(1, full, TeamSubPresenterType.SelectSister) with { SisterSelectIndex = 1 });
        // Takes the elder sister out, while place 1 is the one being edited.
        Tap(Slots[0]);
        play.Tap("filterBtn");
        foreach (string button in (string[])["フィルター", "闇", "スピード"])
            play.Tap(button);
        play.Tap("決定", near: "表示設定");
        play.Tap("交換所へ");
        Assert.Equal(Presenter.Shop, play.Screen);
        play.Back();
        // The draft, the filter and the mark of the edited place must all have survived the visit
        // to the shop.
        Assert.Equal([Younger], Drawn);
        Assert.True(play.Sees("該当するシスターがいません") && play.Sees("変更中"));
    }

    /// <summary>
    /// The proof shows that the screen still reacts: time passes, the help opens, and the way back
    /// from it works. Elements is a function, so each call builds a new entry.
    /// </summary>
    [Fact]
    public void No_row_of_taps_leaves_a_dead_screen() =>
        new Walk(play, Presenter.Team) { Elements = () => Entry(1, full) }.Take(taps: 600, proof: () =>
        {
            play.Host.Run(1);
            play.Tap("helpBtn");
            play.Back();
        });
}
