namespace VEM.Character;

/// <summary>
/// The base of tabs on which a character grows. Such a tab creates its model again whenever it draws the page, so the player's choices are
/// reset when the tab opens, and when the character has grown.
/// </summary>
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

    /// <summary>Opens the quest that gives the materials or, if it is locked, tells the player how to unlock it.</summary>
    protected Task GotoMaterialQuest(int isOpen, string condition, int questId, SearchQuestType type)
    {
        if (isOpen > 0)
            return GotoSearchQuest(questId, type);
        TellWhyLocked(condition);
        return Task.CompletedTask;
    }

    protected async Task<bool> Confirm(PopupGrowthConfirmModel question) =>
        (await Ask<PopupGrowthConfirmPresenter>(question)).BtnId == DialogButton.Yes;

    /// <summary>Gives the character her second form, and plays the animation for a step of growth.</summary>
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
