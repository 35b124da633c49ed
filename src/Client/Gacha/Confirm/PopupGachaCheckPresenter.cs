namespace VEM.Gacha;

/// <summary>Asks before a draw.</summary>
public sealed class PopupGachaCheckPresenter : PopupPresenterBase
{
    const string TemplatePath = "Assets/Prefabs/Popup/Gacha/PopupGachaCheckItem.prefab";

    public override async Task<Observable<IPopupData>?> Show(int idx, SceneObject parent, bool immediately = false)
    {
        if (await CreateView<PopupGachaCheckView>(TemplatePath, parent) is not { } question)
            return null;
        var check = (PopupGachaCheckModel)model;
        question.Initialize(new PopupData(idx, 0), check.ButtonIds, check.SeNames, check.BtnEnables);
        question.Draw(check);
        question.OpenedCallBack += check.Opened;
        return await base.Show(idx, parent, immediately);
    }
}
