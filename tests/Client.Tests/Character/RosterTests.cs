using VEM.Server;

namespace VEM.Tests;

/// <summary>Tests of the roster with a player who owns every character and sister.</summary>
public sealed class RosterTests : IDisposable
{
    /// <summary>
    /// The number of cards that are visible while the list is at its top: three rows of six, or all cards if there are fewer.
    /// </summary>
    static readonly int Standing = Math.Min(CharacterTable.All.Count(), 18);

    /// <summary>
    /// xUnit creates an instance of the class for each test case, so settings and marks left by one
    /// test don't reach the next.
    /// </summary>
    readonly PlayHost play = new();

    public RosterTests()
    {
        play.Server.Arrange(play.Player, call =>
            call.Grant([
                .. CharacterTable.All.Select(who => Reward.Character(who.Id)),
                .. SisterTable.All.Select(who => Reward.Sister(who.Id)),
            ])
        );
        // With these flags set before the first visit, the guides of the roster don't come between
        // the tests and its buttons.
        GameManager.Instance.SetSubTutorialFlgs(SubTutorialSceneType.CharaTop, true);
        GameManager.Instance.SetSubTutorialFlgs(SubTutorialSceneType.CharaList, true);
    }

    public void Dispose() => play.Dispose();

    /// <summary>
    /// Looked up anew at each use, because a test may have left the roster and come back to another
    /// view.
    /// </summary>
    UnitListView Wall => play.Find<UnitListView>()!;

    /// <summary>The visible cards, from the upper left.</summary>
    RosterEntry[] Cards =>
        [.. Wall.CurrentList.GetItemViews().OfType<RosterItemViewBase>().Where(card => card.Object.IsActive).Select(card => card.Shown!)];
    int[] Ids => [.. Cards.Select(card => card.GetIdValue())];

    void OpenFilter()
    {
        play.Tap("filterBtn");
        play.Tap("フィルター");
    }

    /// <summary>
    /// Taps toggles without resetting first, so they are added to those already set, and a label
    /// that is given twice ends as it was.
    /// </summary>
    void Filter(params string[] toggles)
    {
        OpenFilter();
        foreach (string toggle in toggles)
            play.Tap(toggle);
        play.Tap("決定");
    }

    [Fact]
    public void Each_sort_button_orders_the_wall_and_the_choice_is_remembered()
    {
        play.GoTo(Presenter.Chara);
        Assert.Equal(Standing, Cards.Length);
        Assert.Equal(Akari, Ids[0]);
        foreach (SortChoice sort in UnitListUtiility.Choices.Sorts.Reverse())
        {
            play.Tap("filterBtn");
            play.Tap(sort.Label);
            play.Tap("決定");
            Assert.True(play.Sees(sort.Label));
            // Sorting the visible cards once more must change nothing. This proves their order
            // among themselves, not that the right cards came to the top.
            Assert.Equal(UnitListUtiility.SortUnits(Cards.Cast<UnitModel>(), (UnitSortType)sort.SortType, OrderType.Decsending), Cards);
        }

        play.Tap("filterBtn");
        play.Tap("入手順");
        play.Tap("決定");
        // Scrolled to the bottom on purpose: if Akari, the oldest, is the first card after the
        // order is reversed, the list has also jumped back to its top.
        Wall.CurrentList.SetVerticleNormalizedPosition(0);
        play.Tap("▼降順");
        int[] oldestFirst = Ids;
        Assert.Equal(Akari, oldestFirst[0]);
        Assert.Equal(UnitListUtiility.SortUnits(Cards.Cast<UnitModel>(), UnitSortType.GetOrder, OrderType.Ascending), Cards);

        // A new visit must show the same cards in the same order, and the button must still name
        // the ascending direction.
        play.GoTo(Presenter.Chara);
        Assert.Equal(oldestFirst, Ids);
        Assert.True(play.Sees("入手順") && play.Sees("▲昇順"));
    }

    [Fact]
    public void Only_the_golden_button_applies_a_filter_and_reset_clears_every_toggle()
    {
        play.GoTo(Presenter.Chara);
        // 炎 and 水 belong to one group and widen each other, while 斬撃 is of another group and
        // narrows the result: fire or water, and slash.
        Filter("炎", "水", "斬撃");
        int[] swords =
        [
            .. CharacterTable
                .All.Where(who => who is { Attribute: CharacterAttribute.Fire or CharacterAttribute.Water, Attack: AttackKind.Slash })
                .Select(who => who.Id)
                .Order(),
        ];
        // Both sides are put in order of id, since the wall follows its sort setting and just the
        // set of cards matters here.
        Assert.Equal(swords, Ids.Order());
        Assert.True(play.Sees("FillterOn"));

        // Cancel and Back must both throw away the reset and the 闇 toggle, which were tapped but
        // not confirmed.
        foreach (Action leave in new Action[] { () => play.Tap("キャンセル"), play.Back })
        {
            OpenFilter();
            play.Tap("リセット");
            play.Tap("闇");
            leave();
            Assert.Equal(swords, Ids.Order());
        }

        play.GoTo(Presenter.Chara);
        // Nothing is reset before this, so ヒール joins the toggles that are still set, and nobody
        // passes them together.
        Filter("ヒール");
        Assert.Empty(Cards);
        Assert.True(play.Sees("該当するOrvaneがいません"));

        OpenFilter();
        play.Tap("リセット");
        // The toggles are checked while the popup is still open; the wall changes only with the
        // confirmation that follows.
        Assert.DoesNotContain(play.Find<PopupDisplaySettingView>()!.Object.GetAllInChildren<VEMToggleButton>(), toggle =>
            toggle.IsSelected
        );
        play.Tap("決定");
        Assert.Equal((Standing, false, false), (Cards.Length, play.Sees("FillterOn"), play.Sees("該当するOrvaneがいません")));
    }

    [Fact]
    public void The_toggles_each_match_somebody()
    {
        // Bring every second character to her maximum level, so that the filter for those whose level limit can be raised finds somebody.
        play.Arrange(call =>
        {
            foreach (OwnedCharacter owned in call.Player.Get<CharacterBook>().Characters.Where((_, index) => index % 2 == 0))
                owned.Level = owned.MaxLevel;
        });
        play.GoTo(Presenter.Chara);
        // These are the cards on the wall, at most 18, so each toggle has to find its match among
        // them.
        UnitModel[] units = [.. Cards.Cast<UnitModel>()];
        // Leave out the core levels: nobody has reached the higher ones yet.
        DisplayChoices choices = UnitListUtiility.Choices.Without((int)UnitFilterType.CoreLv);
        // Each flag is tried alone on an otherwise empty filter, directly through FilterUnits and
        // not through the popup.
        Assert.All(choices.Groups.SelectMany(group => group.Choices.Select(choice => (group.Index, choice.Flag))), toggle =>
            Assert.NotEmpty(UnitListUtiility.FilterUnits(units, UnitListUtiility.NoFilter.With(toggle.Index, toggle.Flag)))
        );
    }

    /// <summary>
    /// Changing the tab or the order isn't a new visit and keeps the marks; going to the roster
    /// again is one and drops them.
    /// </summary>
    [Fact]
    public void New_marks_last_while_the_tabs_change_and_are_gone_the_next_time()
    {
        play.GoTo(Presenter.Chara);
        play.Tap("シスター");
        Assert.True(play.Sees("noticeIcon") && play.Sees("シスター一覧"));
        play.Tap("Orvane");
        play.Tap("▼降順");
        Assert.True(play.Sees("noticeIcon"));
        play.GoTo(Presenter.Chara);
        Assert.False(play.Sees("noticeIcon"));
    }

    [Theory]
    [InlineData("Orvane")]
    [InlineData("シスター")]
    public void A_look_at_somebody_new_takes_the_mark_from_her_alone(string tab)
    {
        // This test also opens detail pages, so the constructor's two flags aren't enough. The
        // range leaves out the last enum value.
        Array.ForEach(Enum.GetValues<SubTutorialSceneType>()[..^1], guide => GameManager.Instance.SetSubTutorialFlgs(guide, true));
        play.GoTo(Presenter.Chara);
        play.Tap(tab);
        play.Tap("▼降順");
        for (int look = 0; look < 2; look++)
        {
            // Searched again in each round, because the card of the round before has lost its
            // mark. The count must fall by exactly one, so returning from a detail keeps the marks
            // of the others.
            RosterEntry her = Cards.First(card => card.NoticeFlg);
            int marked = Cards.Count(card => card.NoticeFlg);
            play.Tap(her.Name);
            play.Back();
            Assert.Equal(marked - 1, Cards.Count(card => card.NoticeFlg));
        }
    }

    [Fact]
    public void Sisters_have_settings_of_their_own_and_an_empty_tab_leads_to_their_exchange_and_back()
    {
        play.StandInFor(Presenter.Shop);
        play.GoTo(Presenter.Chara);
        play.Tap("シスター");
        Assert.Equal(SisterTable.All.Count(), Cards.Length);
        play.Tap("filterBtn");
        play.Tap("アクティブLV順");
        play.Tap("フィルター");
        // The sisters' filter has no reset button, so a toggle can be cleared just by tapping it
        // again.
        Assert.False(play.Sees("リセット"));
        play.Tap("炎");
        play.Tap("決定");
        Assert.Equal(
            SisterTable.All.Where(sister => sister.Attribute == CharacterAttribute.Fire).Select(sister => sister.Id).Order(),
            Ids.Order()
        );

        // The full wall shows that the fire filter of the sisters doesn't touch the characters.
        play.Tap("Orvane");
        Assert.Equal(Standing, Cards.Length);
        play.Tap("シスター");
        // The two taps on スピード cancel each other, which leaves ヒール in addition to the earlier 炎.
        // No sister passes, and the empty tab offers the way to the exchange.
        Filter("スピード", "スピード", "ヒール");
        play.Tap("交換所へ");
        Assert.Equal(
            new ShopPresenterElementModel(ShopType.Exchange, SisterRentals.Values.Shop),
            SceneController.CurrentPresenter!.PresenterElementsModel
        );

        // Back must restore the sister tab with its filter, so it is still empty and still offers
        // the exchange.
        play.Back();
        Assert.True(play.Sees("シスター一覧") && play.Sees("交換所へ"));
    }

    [Fact]
    public void A_detail_turns_through_the_shown_cards_and_gives_back_the_place_and_its_tab()
    {
        using IDisposable details = TestDetailPresenter.StandIn(play);
        play.GoTo(Presenter.Chara);
        Filter("魔法", "斬撃");
        // Copied before scrolling, since Ids changes with the cards in view. The copy serves as
        // the expected order of the detail pages.
        int[] shown = Ids;
        Wall.CurrentList.SetVerticleNormalizedPosition(0.4f);
        play.Host.Run(0.1);

        play.Tap(Cards.Single(card => card.GetIdValue() == shown[7]).Name);
        Assert.True(play.Sees($"Detail {shown[7]}"));
        Assert.False(play.Sees("filterBtn"));
        // The walk starts at index 7, goes on from 8 to the end and then from 0 to 7. It thus
        // passes the end of the list once and finishes on the card it began with, after as many
        // taps as there are cards.
        foreach (int next in shown[8..].Concat(shown[..8]))
        {
            play.Tap("つぎ");
            Assert.True(play.Sees($"Detail {next}"));
        }
        play.Tap("親愛");
        play.Back();
        Assert.Equal(0.4f, Wall.Position, 0.01f);

        // Another card is opened this time: it must come up on the 親愛 tab chosen before, so the
        // tab is remembered for the roster and not for one character.
        play.Tap(Cards.Single(card => card.GetIdValue() == shown[6]).Name);
        Assert.True(play.Sees($"Love {shown[6]}"));
        play.Back();
        play.Tap("シスター");
        // A position of 1 is the top: the sister tab doesn't inherit the 0.4 of the characters.
        Assert.Equal(1, Wall.Position, 0.01f);
        RosterEntry sister = Cards[0];
        play.Tap(sister.Name);
        Assert.True(play.Sees($"SisterDetail {sister.GetIdValue()}"));
    }

    [Fact]
    public void A_detail_that_cannot_be_loaded_gives_the_roster_back()
    {
        using IDisposable broken = new SubScreen(
            CharaSubPresenterType.Detail,
            "Assets/Prefabs/View/Chara/None.prefab",
            typeof(TestDetailPresenter)
        ).StandIn();
        play.GoTo(Presenter.Chara);
        play.Tap(Cards[0].Name);
        // The prefab path above leads to nothing, so the load fails. Excuse accepts this one kind
        // of exception; afterwards the roster must still answer to taps.
        play.Host.Excuse<InvalidOperationException>();

        play.Tap("シスター");
        Assert.Equal(SisterTable.All.Count(), Cards.Length);
    }

    [Fact]
    public void A_way_back_to_a_detail_opens_it_with_the_roster_behind_it()
    {
        using IDisposable details = TestDetailPresenter.StandIn(play);
        // The model names the open sister, the list that the arrows walk through, the tab, and the
        // scroll position that the roster takes when the detail is closed.
        play.GoTo(Presenter.Chara, new PreparetionDetailPresenterElementsModel(1, Noetta, [Noetta, Vespera], UnitType.Sister, 0.25f));
        play.Tap("つぎ");
        Assert.True(play.Sees("SisterDetail 2005001"));

        play.Back();
        Assert.True(play.Sees("シスター一覧"));
        Assert.Equal(0.25f, Wall.Position, 0.01f);
    }

    [Fact]
    public void Leaving_by_the_header_keeps_tab_and_place()
    {
        play.StandInFor(Presenter.Shop);
        play.GoTo(Presenter.Chara);
        play.Tap("シスター");
        Wall.CurrentList.SetVerticleNormalizedPosition(0.3f);

        // A button of the header leaves the roster here, without a card being opened. Tab and
        // position must survive this way too.
        play.Tap("stoneBtn");
        Assert.Equal(Presenter.Shop, play.Screen);
        play.Back();

        Assert.True(play.Sees("シスター一覧"));
        Assert.Equal(0.3f, Wall.Position, 0.01f);
    }

    [Fact]
    public void A_refused_list_leaves_the_tab_as_it_was()
    {
        play.GoTo(Presenter.Chara);
        // Whatever endpoint is asked, its answer is turned into a refusal that merely shows a
        // notice.
        play.Server.Interfere = _ => new Interference
        {
            Envelope = answer => (answer.code, answer.error_msg) = (Refusal.NoticeOnly, "だめです。"),
        };
        play.Tap("シスター");
        // Lifted before Back closes the notice, so that later requests succeed. The character
        // cards must still be there, and a second tap must load the sisters.
        play.Server.Interfere = null;
        play.Back();
        Assert.Equal(Standing, Cards.Length);

        play.Tap("シスター");
        Assert.Equal(SisterTable.All.Count(), Cards.Length);
    }
}
