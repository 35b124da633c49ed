/*
 * Plays through the equipment tab of a character's detail page and compares the screen with what
 * the server side holds. Most tests open the tab with OpenTab, act through taps on visible
 * captions, and then read the result with WornBy or Described, which go to the server's books and
 * not to the client's models. The theory about previewed power leaves the screen out and works on
 * the selection model alone. The remaining tests reach the tab from other scenes, or leave it for
 * the smithy and the shop and come back.
 */
using VEM.Server;

namespace VEM.Tests;

public sealed class WearingTests : DetailSceneTestBase
{
    const int AkarisSword = 10003;
    const int AkarisOwn = 31003;

    /// <summary>
    /// Gives the kind of each piece (Id), not the number of the single copy (Serial). The order
    /// matters to callers: the tests take the first entry as the weapon and keep or drop the
    /// second.
    /// </summary>
    int[] WornBy(int unit) => play.Arrange(call => call.Player.Get<EquipmentBook>().WornBy(unit).Select(piece => piece.Id).ToArray());

    /// <summary>
    /// Builds a new model from the server's present state at each call, so a model taken before a
    /// change keeps its old values and can be compared with a later one.
    /// </summary>
    UnitModel Described(int unit) => UnitModel.Of(play.Arrange(call => call.Describe(call.Player.Get<CharacterBook>().Get(unit))));

    void OpenTab(params int[] ids)
    {
        OpenInRoster(UnitType.Chara, ids);
        // The word for equipment may stand elsewhere on the page too, so the tap is tied to the
        // tab.
        play.Tap("装備", near: "tab");
    }

    /// <summary>Taps the first piece of this kind in the list.</summary>
    void TapRow(int kind)
    {
        string picture = EquipmentTable.Get(kind).Illust;
        // Height counts ten times as much as the distance from the left, so the topmost row wins
        // and then its leftmost cell: a cell at (400, 300) scores 2600 and one at (0, 200) scores
        // 2000. If no visible image has the picture, the test fails here.
        Place cell = play.Find<CharaDetailEquipListSelectView>()!
            .SelectView.List.Object.GetAllInChildren<Image>(activeOnly: true)
            .Where(image => image.Sprite?.Name == picture)
            .Select(image => image.Place)
            .MaxBy(place => place.ToWorld(default).Y * 10 - place.ToWorld(default).X)!;
        play.Host.Tap(cell.ToWorld(cell.Rect.Center));
        play.Host.Run(0.6);
    }

    [Theory]
    [InlineData(Akari)]
    [InlineData(Ruri)]
    public void The_previewed_power_is_the_one_that_she_gets(int id)
    {
        // With three pieces the order is 0, 1, 2, 2, 1, 0. The last piece comes up twice running,
        // so what the first round did to it is met again at once.
        int count = play.Arrange(call => call.Player.Get<EquipmentBook>().Pieces.Count);
        // Try all pieces forwards and then backwards, so that enchanted and mastered ones are both put on and taken off.
        foreach (int index in Enumerable.Range(0, count).Concat(Enumerable.Range(0, count).Reverse()))
        {
            // Read again in each round, because the previous round has changed who wears what.
            EquipDataModel[] owned = play.Arrange(call =>
                call.Player.Get<EquipmentBook>().Pieces.Select(piece => new EquipDataModel().InjectData(piece.AsEntity())).ToArray()
            );
            using UnitModel before = Described(id);
            // The special marks depend on the character, so they are set on the pieces before the
            // selection is made from them.
            var set = new CharaDetailEquipListSelectModel(
                before,
                owned.Select(piece => piece.SetSpFlg(before.SpEquipTypes.Select(type => (int)type))).ToArray()
            );
            // Before any change the selection must agree with the server; otherwise a later
            // mismatch would say nothing about the change.
            Assert.Equal(before.Power, set.Power());
            // When Put gives false, the round empties that part instead.
            if (!set.Put(owned[index]))
                set.TakeOff(owned[index].EquipPart);

            // Carries out the selection's own request on the server's book. Pieces in the request
            // go to her, even from another wearer, and pieces that she wore but that aren't in it
            // become free. The power computed afterwards is thus independent of the preview.
            play.Arrange(call =>
            {
                int[] chosen = [.. set.Request().change_equip_list.Select(slot => slot.u_equip_id)];
                foreach (
                    OwnedEquipment piece in call
                        .Player.Get<EquipmentBook>()
                        .Pieces.Where(piece => piece.Wearer == id || chosen.Contains(piece.Serial))
                )
                    piece.Wearer = chosen.Contains(piece.Serial) ? id : 0;
            });
            using UnitModel after = Described(id);
            Assert.Equal(after.Power, set.Power());
        }
    }

    [Fact]
    public void A_piece_is_taken_from_its_wearer_only_when_the_player_agrees()
    {
        int[] hers = WornBy(Ruri);
        OpenTab(Ruri, Akari);
        play.Tap("Weapon");
        TapRow(AkarisSword);
        play.Tap("装備する");
        Assert.True(play.Sees("武器：[暁の見習い勇者]陽ノ瀬 あかり"));
        play.Tap("キャンセル");
        // Cancelling only returns to the list, where the player can choose again.
        Assert.True(play.Sees("装備する"));
        play.Back();
        play.WaitFor("おまかせ装備");
        // The server is asked, not the screen: after the cancelled question she must wear just
        // what she wore at the start.
        Assert.Equal(hers, WornBy(Ruri));

        play.Tap("Ornaments");
        TapRow(AkarisOwn);
        Assert.True(play.Sees("このキャラクターは装備できません。"));
        play.Host.Run(3);
        play.Tap("Weapon");
        TapRow(AkarisSword);
        play.Tap("装備する");
        play.Tap("付け替える");
        play.WaitFor("おまかせ装備");
        // Only the weapon changes and her second piece stays. The next line shows that the sword
        // was moved and not copied.
        Assert.Equal([AkarisSword, hers[1]], WornBy(Ruri));
        Assert.DoesNotContain(AkarisSword, WornBy(Akari));
        Assert.True(play.Sees(EquipmentTable.Get(AkarisSword).Name));
    }

    [Theory]
    [InlineData("いいえ")]
    [InlineData("はい")]
    public void Turning_to_somebody_else_asks_what_becomes_of_the_choice_and_the_tab_follows(string answer)
    {
        // Taken before anything is touched. Agreeing to the change leaves only the first of these
        // pieces, and refusing leaves them all.
        int[] hers = WornBy(Ruri);
        OpenTab(Ruri, Akari);
        play.Tap("Armor");
        play.Tap("Armor");
        play.Tap("RightArrow");
        play.Tap(answer);
        // No equipment was chosen for the next character, so no question appears when the player leaves her page.
        play.Tap("RightArrow");
        // With two characters in the list, right leads from Akari round to Ruri and left leads
        // back, so Akari is the one shown at the end.
        play.Tap("LeftArrow");
        play.Back();
        play.WaitFor("おまかせ装備");
        Assert.Equal(Akari, View.PortraitId);
        Assert.True(play.Sees(EquipmentTable.Get(AkarisOwn).Name));
        Assert.Equal(answer == "はい" ? hers[..1] : hers, WornBy(Ruri));
    }

    [Theory]
    [InlineData(ApiName.EquipList)]
    [InlineData(ApiName.CharaChangeEquip)]
    public void After_a_refusal_the_player_can_go_on(ApiName refused)
    {
        OpenTab(Akari);
        // Set only after the tab is open, so the refusal meets the list or the change and not the
        // opening.
        Refuse(refused);
        play.Tap("Weapon");
        if (refused == ApiName.CharaChangeEquip)
            play.Tap("装備する");
        play.Back();
        if (refused == ApiName.CharaChangeEquip)
            play.Tap("キャンセル");
        // Taking everything off goes through to the server, which shows that the refusal left the
        // tab usable.
        play.Tap("すべて外す");
        Assert.Empty(WornBy(Akari));
    }

    [Fact]
    public void The_automatic_choice_needs_a_priority_and_every_tab_knows_of_it()
    {
        OpenTab(Akari);
        play.Tap("すべて外す");
        play.Tap("ステータス", near: "tab");
        Assert.False(play.Sees("装備詳細"));
        play.Tap("装備", near: "tab");
        play.Tap("おまかせ装備");
        ButtonWrapper accept = play.Find<PopupCharaAutoEquipView>()!.btns[DialogButton.Yes];
        // Some players double-click everything.
        Vector2 first = StageSearch.MiddleOf(play.Find("HP")!);
        // Two clicks 0.12 seconds apart must count as one choice. If both counted, the second
        // would undo the first and the accept button would be disabled.
        play.Host.Click([0.02], (first, 0), (first, 0.12));
        Assert.True(accept.Object.Get<VEMButton>()!.interactable);
        // HP is already chosen by the double click, so the first tap clears it and disables the
        // button, the second chooses it again, and ATK keeps the button enabled.
        foreach ((string priority, bool isChosen) in ((string, bool)[])[("HP", false), ("HP", true), ("ATK", true)])
        {
            // Keeps the taps further apart than a double click, so that each one counts.
            play.Host.Run(0.5);
            play.Tap(priority);
            Assert.Equal(isChosen, accept.Object.Get<VEMButton>()!.interactable);
        }
        play.Tap("決定");
        play.Tap("いいえ");
        // Refusing the proposed set at the last question must leave her with nothing, as she was
        // after everything was taken off.
        Assert.Empty(WornBy(Akari));
        foreach (string button in (string[])["おまかせ装備", "ATK", "決定", "はい"])
            play.Tap(button);
        Assert.Equal(3, WornBy(Akari).Length);
        play.Tap("ステータス", near: "tab");
        play.Tap("装備詳細");
        Assert.True(play.Sees(EquipmentTable.Get(WornBy(Akari)[0]).Name));
    }

    [Fact]
    public void The_smithy_and_the_shop_lead_back_to_the_tab()
    {
        OpenTab(Akari);
        // Holding a slot leads to the smithy, where a tap would open the list of pieces.
        play.Hold("Weapon");
        Assert.Equal(Presenter.Equip, play.Screen);
        play.Back();
        play.Tap("専用装備");
        Assert.Equal(Presenter.Shop, play.Screen);
        play.Back();
        play.Back();
        play.WaitFor("おまかせ装備");
    }

    [Fact]
    public void A_filter_hides_her_piece_without_taking_it_off_and_a_lock_holds()
    {
        int[] hers = WornBy(Ruri);
        OpenTab(Ruri);
        play.Tap("Weapon");
        play.Tap("lockButton");
        Assert.True(play.Arrange(call => call.Player.Get<EquipmentBook>().WornBy(Ruri).First().IsLocked));
        foreach (string button in (string[])["dispolaySettingButton", "フィルター", "★★★", "決定", "▼降順"])
            play.Tap(button);
        // The hint shows that no piece is chosen in the filtered list, while the power is still
        // the one with her weapon on.
        Assert.True(play.Sees("装備を選択してください") && play.Sees($"{Described(Ruri).Power}"));
        play.Tap("装備する");
        Assert.Equal(hers, WornBy(Ruri));
        // The detail page saves its filter under a key of its own, so the general equipment filter
        // stays unset.
        Assert.False(SaveHasFilter(SaveManager.Key.EquipFilter_Weapon));
        Assert.True(SaveHasFilter(SaveManager.Key.ChrDetailEquipFilter_Weapon));

        static bool SaveHasFilter(SaveManager.Key key) => GameUtility.GetSaveManager()!.GetFilter(key) > 0;
    }

    [Theory]
    [InlineData(Presenter.Team)]
    [InlineData(Presenter.Quest)]
    public void A_member_is_dressed_in_the_teams_hosts_and_her_power_follows(Presenter scene)
    {
        play.GoTo(scene, scene == Presenter.Quest ? WayTo(StageId(2, 2)) : null);
        play.Hold("charas");
        // Her place in the team isn't assumed. The limit of five keeps the loop from running on if
        // she never appears.
        for (int turn = 0; turn < 5 && View.PortraitId != Ruri; turn++)
            play.Tap("RightArrow");
        play.Tap("装備", near: "tab");
        play.Tap("Weapon");
        TapRow(AkarisSword);
        play.Tap("装備する");
        play.Tap("付け替える");
        play.Hold("Weapon");
        Assert.Equal(Presenter.Equip, play.Screen);
        play.Back();
        play.WaitFor(EquipmentTable.Get(AkarisSword).Name);
        play.Back();
        // The detail page must be gone first, so that the numbers found next come from the hosting
        // scene.
        Assert.Null(play.Find<DetailView>());
        // Both are checked because the sword's move changes both: one loses it and the other gains
        // it.
        Assert.All([Akari, Ruri], id => Assert.Contains($"{Described(id).Power}", play.Texts));
    }

    [Fact]
    public void An_adopted_enchant_shows_in_her_power_when_the_player_comes_back()
    {
        int before = Described(Akari).Power;
        OpenInRoster(UnitType.Chara, Akari);
        play.Hold("Ornaments");
        foreach (string button in (string[])["エンチャント", "エンチャント変更", "抽選する", "変更する", "決定"])
        {
            play.Tap(button);
            play.Host.Run(3);
        }
        play.Back();
        play.Back();
        // Makes sure that the new enchant alters the number. With an unchanged power, the wait
        // below would be satisfied by an old display.
        Assert.NotEqual(before, Described(Akari).Power);
        play.WaitFor($"{Described(Akari).Power}");
    }
}
