/*
 * Leads the player from a banner through a questionnaire to its reward.
 * OpenQuestionnaireCheckPopup fetches the data and either shows the text for one already answered
 * or invites the player; only an accepted invitation opens the form. The form stays up until the
 * answers are sent or the player confirms giving up. SubscribeTriggers then lets the screen answer
 * again, which the paths without a form need as well.
 */
namespace VEM.Home;

// The questionnaires, behind some of the banners.
public sealed partial class HomePresenter
{
    async Task OpenQuestionnaireCheckPopup(int id)
    {
        var request = new QuestionnaireDataRquest { questionnaire_group_id = id };
        var answer = await Fetch<QuestionnaireDataRquest, QuestionnaireDataRepository>(ApiName.QuestionnaireData, request);
        // The pattern also fails on a null answer, so a failed call ends here and the screen
        // answers again.
        if (answer is not { result: var questionnaire })
            SubscribeTriggers(view);
        else if (questionnaire.is_answered > 0)
            OpenSimplePopup(view, questionnaire.answered_text);
        else if (await Invite(questionnaire))
            await OpenQuestionnairePopup(id, questionnaire);
        else
            SubscribeTriggers(view);
    }

    async Task<bool> Invite(QuestionnaireDataEntity questionnaire)
    {
        var invitation = new PopupQuestionnaireCheckModel(PopupLayer.First, [0, 1, 2], ["SE_2004", "SE_2004", "SE_2002"], true);
        invitation.SetBannerId(questionnaire.banner_id);
        invitation.SetBodyText(questionnaire.questionnaire_intro_text);
        // Button 2 alone accepts; 0 and 1 both decline.
        return await Ask<PopupQuestionnaireCheckPresenter>(invitation) == 2;
    }

    /// <summary>Ends when the answers have been sent, or the player gives up.</summary>
    async Task OpenQuestionnairePopup(int id, QuestionnaireDataEntity questionnaire)
    {
        var popup = new PopupQuestionnaireModel(PopupLayer.First, [(int)PopupQuestionnaireButtons.Close], ["SE_2004"], false);
        popup.InjectData(questionnaire);
        IPopupData pressed = await Answer(await PopupController.Show<PopupQuestionnairePresenter>(popup));
        // Send ends the loop without a question. Any other button asks first: if the player
        // doesn't confirm, the same popup is listened to again with its entries still in place; if
        // the player does, the loop ends with a button that isn't Send, and nothing is sent.
        while (pressed.BtnId != (int)PopupQuestionnaireButtons.Send && !await CheckQuestionnairePopup())
            pressed = await Answer(PopupController.Resubscribe(pressed));
        if (pressed.BtnId == (int)PopupQuestionnaireButtons.Send)
            await SendQuestionnaireData(id, popup.GetSendData());
        // The popup was opened without automatic hiding, so that it survives a declined question;
        // it has to be closed here on both ways out.
        await PopupController.Hide(pressed);
        SubscribeTriggers(view);
    }

    /// <returns>Whether the player gives the questionnaire up.</returns>
    async Task<bool> CheckQuestionnairePopup()
    {
        var question = new PopupDialogModel(
            PopupLayer.First,
            [TextType.CANCEL, TextType.CONFIRM],
            "ホームに戻る",
            "アンケートを中断してホームに戻ります。",
            [0, 1, 2],
            true,
            ["SE_2004", "SE_2004", "SE_2002"]
        );
        return await Ask<PopupQuestionnaireInterruptionCheckPresenter>(question) == 2;
    }

    /// <summary>Sends the answers, and shows what the player gets for them.</summary>
    async Task SendQuestionnaireData(int id, IReadOnlyList<IPopupQuestionnaireListItemModel> answers)
    {
        var request = new SaveQuestionnaireAnswerRquest { questionnaire_group_id = id, answer_list = [.. answers.Select(Written)] };
        var thanks = await Fetch<SaveQuestionnaireAnswerRquest, SaveQuestionnaireAnswerRepository>(ApiName.SaveQuestionnaireData, request);
        // The caller still hides the form after a failed call; only the badge and the reward popup
        // are left out.
        if (thanks is null)
            return;
        ButtonModel presents = model.Buttons[(int)HomeBtnType.Present];
        // Counts the rewards on top of the number shown, without asking the server: 3 waiting
        // presents and 2 rewards give 5.
        presents.SetBadgeCount(presents.BadgeCount.CurrentValue + thanks.result.reward_list.Length);
        var rewards = new PopupRewardListModel(PopupLayer.First, [0, 1, 2], ["SE_2004", "SE_2004", "SE_2002"], true);
        rewards.SetListItem(thanks.result.reward_list);
        rewards.SetText(
            "アンケート結果送信完了",
            "アンケートにご協力いただきありがとうございます。\r\nアンケート回答報酬をプレゼントボックスへ配布しました。"
        );
        await Ask<PopupQuestionnaireRewardPresenter>(rewards);
    }

    /// <summary>
    /// Turns one answer into the form that the server takes; the comment goes through
    /// ChangeUnicodeEscaped first.
    /// </summary>
    static SaveQuestionnaireAnswerListEntity Written(IPopupQuestionnaireListItemModel answer) =>
        new()
        {
            questionnaire_id = answer.Id,
            answer_id_list = [.. answer.IdList],
            answer_text = VEMCodeConverter.ChangeUnicodeEscaped(answer.Comment),
        };
}
