namespace VEM.Character;

/// <summary>A tab on which she grows. Its model is made anew whenever the page is drawn, and so no choice outlasts a visit or a step.</summary>
public abstract class GrowthTabPresenter<TPage>(
    CharaDetailTabType tab,
    string pageTemplate,
    CharaDetailModel model,
    CharaDetailView view,
    IDetailHost host
) : CharaDetailPresenterBase<TPage>(tab, pageTemplate, model, view, host)
    where TPage : Component
{
    protected const string Templates = "Assets/Prefabs/View/Chara/";

    /// <summary>Leaves for the quest that yields the materials, or tells what opens it.</summary>
    protected Task GotoMaterialQuest(int isOpen, string condition, int questId, SearchQuestType type)
    {
        if (isOpen > 0)
            return GotoSearchQuest(questId, type);
        TellWhyLocked(condition);
        return Task.CompletedTask;
    }

    protected async Task<bool> Confirm(PopupGrowthConfirmModel question) =>
        (await Ask<PopupGrowthConfirmPresenter>(question)).BtnId == DialogButton.Yes;

    /// <summary>Celebrates a step with her in her second form.</summary>
    protected async Task CelebrateTransformed<T>(string path, Action<T> dress)
        where T : Celebration
    {
        await PutOnSecondForm();
        await Celebrate(path, dress);
    }

    protected async Task PutOnSecondForm()
    {
        if (!view.Transformed)
            await view.UpdateChara(Unit, transformed: true);
        StopIfOver();
    }
}
