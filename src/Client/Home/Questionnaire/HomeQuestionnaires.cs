namespace VEM.Home;

/// <summary>The questionnaires, which are opened by banners.</summary>
sealed class HomeQuestionnaires(HomePresenter home, HomeModel model) : ActionPart(home)
{
    public async Task OpenQuestionnaireCheckPopup(int id)
    {
        var request = new QuestionnaireDataRquest { questionnaire_group_id = id };
        var questionnaire = (await Fetch(ApiName.QuestionnaireData, request)).result;
        if (questionnaire.is_answered.IsSet())
            OpenSimplePopup(questionnaire.answered_text);
        else if (await Invite(questionnaire))
            await OpenQuestionnairePopup(id, questionnaire);
    }

    async Task<bool> Invite(QuestionnaireDataEntity questionnaire)
    {
        var invitation = new PopupQuestionnaireCheckModel(PopupLayer.First, PopupButtons.CrossNoYes, autoHide: true);
        invitation.SetBannerId(questionnaire.banner_id);
        invitation.SetBodyText(questionnaire.questionnaire_intro_text);
        return (await Ask<PopupQuestionnaireCheckPresenter>(invitation)).BtnId == DialogButton.Yes;
    }

    /// <summary>
    /// Shows the questionnaire until the answers have been sent or the player gives up. If the server refuses the answers, they stay in the
    /// form.
    /// </summary>
    Task OpenQuestionnairePopup(int id, QuestionnaireDataEntity questionnaire)
    {
        var popup = new PopupQuestionnaireModel(PopupLayer.First, [new((int)PopupQuestionnaireButtons.Close, Se.Cancel)], autoHide: false);
        popup.InjectData(questionnaire);
        return ShowWhile<PopupQuestionnairePresenter>(popup, async pressed =>
        {
            if (pressed.BtnId != (int)PopupQuestionnaireButtons.Send)
                return !await CheckQuestionnairePopup();
            await SendQuestionnaireData(id, popup.GetSendData());
            return false;
        });
    }

    /// <returns>Whether the player really wants to leave the questionnaire.</returns>
    async Task<bool> CheckQuestionnairePopup()
    {
        var question = Dialog("ホームに戻る", "アンケートを中断してホームに戻ります。", TextType.CANCEL, TextType.CONFIRM);
        return (await Ask<PopupQuestionnaireInterruptionCheckPresenter>(question)).BtnId == DialogButton.Yes;
    }

    /// <summary>Sends the answers, and shows the rewards for them.</summary>
    async Task SendQuestionnaireData(int id, IReadOnlyList<IPopupQuestionnaireListItemModel> answers)
    {
        var request = new SaveQuestionnaireAnswerRquest { questionnaire_group_id = id, answer_list = [.. answers.Select(Written)] };
        var thanks = await Fetch(ApiName.SaveQuestionnaireData, request);
        ButtonModel presents = model.Buttons[(int)HomeBtnType.Present];
        presents.SetBadgeCount(presents.BadgeCount.CurrentValue + thanks.result.reward_list.Length);
        var rewards = new PopupRewardListModel(PopupLayer.First, PopupButtons.CrossNoYes, autoHide: true);
        rewards.SetListItem(thanks.result.reward_list);
        rewards.SetText(
            "アンケート結果送信完了",
            "アンケートにご協力いただきありがとうございます。\r\nアンケート回答報酬をプレゼントボックスへ配布しました。"
        );
        await Ask<PopupQuestionnaireRewardPresenter>(rewards);
    }

    static SaveQuestionnaireAnswerListEntity Written(IPopupQuestionnaireListItemModel answer) =>
        new()
        {
            questionnaire_id = answer.Id,
            answer_id_list = [.. answer.IdList],
            answer_text = VEMCodeConverter.ChangeUnicodeEscaped(answer.Comment),
        };
}
