namespace VEM.Gacha;

/// <summary>Asks for a confirmation before a gacha draw.</summary>
public sealed class PopupGachaCheckPresenter : PopupPresenterBase
{
    const string TemplatePath = "Assets/Prefabs/Popup/Gacha/PopupGachaCheckItem.prefab";

    protected override async Task<bool> Build(int idx, SceneObject parent)
    {
        if (await CreateView<PopupGachaCheckView>(TemplatePath, parent) is not { } question)
            return false;
        var check = (PopupGachaCheckModel)model;
        question.Initialize(new PopupData(idx, 0), check.ButtonIds, check.SeNames, check.BtnEnables);
        question.Draw(check);
        question.OpenedCallBack += check.Opened;
        return true;
    }
}
