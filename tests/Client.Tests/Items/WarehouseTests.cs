using VEM.Server;

namespace VEM.Tests;

public sealed class WarehouseTests : ItemsTestBase
{
    const int Drink = 10002,
        Ticket = 17002;

    /// <summary>The ids of packs, named after what happens when the player opens them.</summary>
    const int Draws = 20001,
        GivesAll = 20002,
        OffersCharacters = 20005,
        OffersEquipment = 20006,
        OffersItems = 20007,
        ManyAtOnce = 20008;

    void Open()
    {
        play.GoTo(Presenter.Warehouse);
        play.ClosePopups();
    }

    /// <summary>Returns the icon of an item on the first tab, whose rows are in the server's order.</summary>
    SceneObject IconOf(int item)
    {
        int place = Array.FindIndex(Shelf, row => row.item_id == item);
        return play.Find<PopupStageListView>()!.Object.GetInChildren<ListView>()!.GetItemViews().ElementAt(place).Object;
    }

    static WarehouseItemEntity[] Shelf =>
        ((WarehouseRepository)RepositoryClient.Get(ApiName.WarehouseList)!).result.warehouse_list[0].item_list;

    void TapItem(int item)
    {
        IconOf(item).Name = $"shelved {item}";
        Tap($"shelved {item}");
    }

    bool HasBadge(int item) =>
        IconOf(item).GetAllInChildren<Image>().Single(image => image.Object.Name == "groupeItemBadge").Object.IsActive;

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_drink_that_refills_stamina_from_the_header_or_by_itself_leaves_the_shelf(bool fromHeader)
    {
        Open();
        int before = Held(Drink);
        if (fromHeader)
        {
            Tap("staminaBtn");
            Tap("使う", near: ItemTable.Get(Drink).Name);
        }
        else
        {
            TapItem(Drink);
            Tap("使う");
        }
        Tap("使う");
        AssertSees("スタミナを回復しました");
        play.Back();
        play.Settle();
        Assert.Equal(before - 1, Held(Drink));
        Assert.Contains($"<size=70%>×</size>{before - 1}", IconOf(Drink).GetAllInChildren<VEMTextLabel>().Select(label => label.Text));
    }

    [Fact]
    public void A_look_at_the_stamina_leaves_the_shelf_where_it_is()
    {
        play.Arrange(call => call.Grant(ItemTable.All.Where(item => item.Period is null).Select(item => Reward.Item(item.Id))));
        Open();
        ScrollArea shelf = play.Find<PopupStageListView>()!.Object.GetInChildren<ScrollArea>()!;
        shelf.VerticalPosition = 0.5f;
        Tap("staminaBtn");
        play.Back();
        play.Settle();
        Assert.Equal(0.5f, shelf.VerticalPosition, precision: 2);
    }

    [Fact]
    public void The_menu_leads_to_three_tabs_and_back()
    {
        Hold(ManyAtOnce, PackTable.Find(ManyAtOnce)!.Cost - 1);
        play.Arrange(call => call.Grant(Reward.Item(17001, 2) with { Until = call.AfterDays(9) }));
        play.GoTo(Presenter.Home);
        Tap("homeBtns");
        Tap("アイテム");
        play.ClosePopups();
        Assert.Equal((true, false, false), (HasBadge(Draws), HasBadge(ManyAtOnce), HasBadge(Drink)));
        Assert.Contains(play.Texts, text => text.StartsWith("あと"));
        Tap("強化素材");
        AssertSees($"×{Held(12001)}");
        int piece = CharacterTable.Get(Akari).Piece;
        Tap("ピース");
        Tap($"×{Held(piece)}");
        AssertSees(ItemTable.Get(piece).Name);
        play.Back();
        play.Back();
        play.WaitFor("メニュー");
    }

    [Fact]
    public void An_empty_shelf_says_so()
    {
        play.Arrange(call => call.Player.Get<ItemBook>().Lasting.Clear());
        Open();
        Tap("ピース");
        AssertSees("ピースはまだありません");
    }

    [Fact]
    public void A_ticket_leads_to_its_gacha()
    {
        Open();
        TapItem(Ticket);
        Assert.False(play.Sees("詳細"));
        Tap("使う");
        Assert.Equal(new GachaPresenterElementModel(3), SceneController.CurrentPresenter!.PresenterElementsModel);
    }

    [Theory]
    [InlineData(GivesAll, 2, "最大", null)]
    [InlineData(Draws, 12, "最大", null, "使用完了")]
    [InlineData(OffersCharacters, 2, null, "character 1018001")]
    [InlineData(OffersCharacters, 2, null, "character 1020001", "※すでに仲間のキャラは、ピースに変換されました。")]
    [InlineData(OffersEquipment, 1, null, "equipment 12003")]
    [InlineData(OffersItems, 4, "最大", "item 13002")]
    public void A_pack_is_opened_by_count_by_choice_or_by_both(int pack, int held, string? count, string? choice, string? result = null)
    {
        Hold(pack, held);
        int used = count is null ? 1 : held;
        Reward content = PackTable.Find(pack)!.Contents().Last(content => choice is null || $"{content}".StartsWith($"{choice} "));
        string name = play.Arrange(call => call.Describe(content)).Name;
        string total = content.Kind == RewardKind.Item ? $"×{content.Count * used}" : "";
        bool isNewcomer = content.Kind == RewardKind.Character && result is null;
        if (content.Kind == RewardKind.Character && !isNewcomer)
            play.Arrange(call => call.Grant(content));
        result ??= total == "" ? name : total;
        Open();
        TapItem(pack);
        Tap("使う");
        if (count is not null)
        {
            Tap(count);
            Tap("使用する");
        }
        if (choice is not null)
        {
            Assert.False(CanPress("獲得する"));
            Tap(play.Texts.Single(text => text.EndsWith(name + total)));
            Assert.Single(play.Find<PopupGroupItemDetailView>()!.Object.GetAllInChildren<PopIn>(), mark => mark.Object.IsActive);
            Tap("獲得する");
            if (content.Kind == RewardKind.Character)
            {
                Assert.Contains(play.Texts, text => text.Contains(isNewcomer ? "仲間にむかえますか" : "もう仲間にいます"));
                Tap("はい");
            }
            // A new character makes her entrance before the list shows her.
            if (isNewcomer)
                play.WatchEntrance();
            else
                Assert.Null(play.Find<GachaCharaGetAnimView>());
        }
        Assert.Contains(play.Texts, text => text.Contains(result));
        Tap("閉じる");
        Assert.Equal((held - used, 0), (Held(pack), PopupController.GetPopupLength()));
        TapItem(pack);
        Assert.Equal(used < held, play.Sees(ItemTable.Get(pack).Name));
    }

    [Fact]
    public void Use_is_dead_with_too_few_and_at_a_count_of_none_and_backing_out_returns_to_the_detail()
    {
        Hold(ManyAtOnce, PackTable.Find(ManyAtOnce)!.Cost - 1);
        Open();
        int held = Held(OffersItems);
        TapItem(ManyAtOnce);
        Assert.False(CanPress("使う"));
        play.Back();
        TapItem(OffersItems);
        Tap("使う");
        Tap("最小");
        Assert.False(CanPress("使用する"));
        Tap("キャンセル");
        Tap("使う");
        Tap("使用する");
        Tap("閉じる");
        AssertSees("アイテム詳細");
        Assert.Equal(held, Held(OffersItems));
    }

    [Fact]
    public void A_face_in_a_pack_leaves_the_popup_working()
    {
        Open();
        TapItem(OffersCharacters);
        Tap("詳細");
        Tap(
            "iconView",
            near: play.Texts.Single(text => text.EndsWith(CharacterTable.Get(PackTable.Find(OffersCharacters)!.Contents().First().Id).Name))
        );
        Assert.False(play.Sees("cursor"));
        Tap("閉じる");
        Assert.Equal(1, PopupController.GetPopupLength());
    }

    [Theory]
    [InlineData(ApiName.GetGroupItemDetail)]
    [InlineData(ApiName.UseGroupItem)]
    public void After_a_refusal_the_shelves_answer_again(ApiName refused)
    {
        Open();
        Refused = refused;
        TapItem(Draws);
        if (refused == ApiName.UseGroupItem)
        {
            Tap("使う");
            Tap("使用する");
        }
        Tap("閉じる");
        TapItem(Drink);
        AssertSees(ItemTable.Get(Drink).Name);
    }
}
