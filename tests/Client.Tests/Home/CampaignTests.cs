/*
 * Opens the campaign popup with the rows that a HomeModel makes of a server answer, and presses a
 * locked row and an open one. The locked one only shows its unlock text and gives no answer. The
 * open one answers with CampaignSelect, and the choice is then read from the popup's model.
 */
namespace VEM.Tests;

public sealed class CampaignTests : PopupTestBase
{
    /// <summary>
    /// The unlock text is set for open campaigns too, so only is_release_contents tells a locked
    /// row apart.
    /// </summary>
    static CampaignEntity Campaign(string detail, bool isOpen = true) =>
        new()
        {
            name = $"{detail}のキャンペーン",
            detail = detail,
            move_type = (int)MoveType.Equip,
            is_release_contents = isOpen ? 1 : 0,
            contents_unlock_condition_text = "第2章をクリアすると開きます",
        };

    [Fact]
    public void A_row_leads_to_its_own_place_and_a_locked_one_says_why_not()
    {
        using var home = new HomeModel();
        home.InjectData(
            new HomeDataRepository
            {
                result = { campaign_list = [Campaign("経験値"), Campaign("経験値"), Campaign("武具", isOpen: false), Campaign("金貨")] },
            }
        );
        var popup = new PopupCampaignModel(PopupLayer.First, PopupButtons.CrossAndClose, true);
        popup.InjectData(home.CampaignModels);
        Opened opened = Open<PopupCampaignPresenter>(popup);
        // Done twice, because the first notice must not keep a second one from opening.
        for (int i = 0; i < 2; i++)
        {
            PressText("武具");
            Assert.Contains("第2章をクリアすると開きます", TextsOn(PopupLayer.First));
            // The popup can't be closed until the player has had time to read it.
            PressText("閉じる");
            Assert.Empty(opened.Answers);
            Host.Run(2);
        }
        PressText("金貨");
        Assert.Equal((int)PopupCampaignButtons.CampaignSelect, opened.Button);
        Assert.Equal("金貨", popup.GetSelectedCampaignModel().Detail);
    }
}
