namespace VEM.Tests;

/// <summary>Tests of the world raid's popups for rewards and for the exchange of tickets.</summary>
public sealed class RewardPopupTests : PopupTestBase
{
    [Theory]
    [InlineData(50, "経過時間：2日2時間")]
    [InlineData(24, "経過時間：1日0時間")]
    [InlineData(0, null)]
    public void Lending_rewards_have_the_icons_of_their_own_numbering_and_tell_the_time(int hours, string? line)
    {
        var model = new PopupPresentBoxReciveCheckModel();
        // The type 2 means a character here, but an item in the present box. With the numbers of the present box, no picture would be
        // found.
        RentalRewardEntity[] rewards =
        [
            new()
            {
                reward_type = 2,
                reward_illust_id = "1001001",
                reward_name = "あかり",
                reward_count = 1,
            },
            new() { reward_type = 4, reward_illust_id = "2001001" },
        ];
        model.InjectData(rewards, hours, isItemCountLimit: 0);
        Open<PopupPresentBoxRecivePresenter>(model);
        Assert.Contains("あかり", TextsOn(PopupLayer.First));
        Assert.Equal(line, TextsOn(PopupLayer.First).FirstOrDefault(text => text.StartsWith("経過時間")));
        Assert.DoesNotContain(TextsOn(PopupLayer.First), text => text.StartsWith('※'));
    }

    static PopupItemRecoverySelectModel Exchange(params int[] materials)
    {
        var model = new PopupItemRecoverySelectModel(PopupLayer.First, [new(0, Se.Select), new(1, Se.Select)], autoHide: true);
        var offer = new WorldRaidEventTicketRecoveryEntity
        {
            cost_mtrl_list = [.. materials.Select(id => new CostEntity { item_id = id, illust_id = "item_0010001" })],
            product_list =
            [
                new()
                {
                    product_id = 1,
                    cost_id = 7,
                    now_stock = 0,
                },
                new()
                {
                    product_id = 2,
                    cost_id = 8,
                    now_stock = 3,
                },
                new()
                {
                    product_id = 3,
                    cost_id = 8,
                    now_stock = 0,
                },
            ],
        };
        model.InjectData(offer, "チケット交換", "交換に使用するアイテムを選択してください");
        return model;
    }

    [Theory]
    [InlineData(7, null)]
    [InlineData(8, 2)]
    [InlineData(9, null)]
    public void A_material_can_be_chosen_while_its_first_product_has_stock(int material, int? product)
    {
        PopupItemRecoverySelectModel model = Exchange(material);
        Opened popup = Open<PopupItemRecoverySelectPresenter>(model);
        PressText("使う");
        Assert.Equal(
            product,
            popup.Answers is [{ BtnId: (int)PopupRecoveryModel.ButtonType.MaterialSelect }] ? model.GetSelectProduct()!.GetIdValue() : null
        );
    }

    [Fact]
    public void A_row_that_was_drawn_again_reports_a_tap_once()
    {
        PopupItemRecoverySelectModel model = Exchange(8);
        Open<PopupItemRecoverySelectPresenter>(model);
        ListView list = On(PopupLayer.First).GetInChildren<ListView>()!;
        list.UpdateView(model.Materials);
        int taps = 0;
        list.OnClick.Subscribe(_ => taps++);
        PressText("使う");
        Assert.Equal(1, taps);
    }
}
