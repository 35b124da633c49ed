namespace VEM.Items;

/// <summary>Lists what a <see cref="PopupPresentBoxReciveCheckModel"/> tells of.</summary>
public sealed class PopupPresentBoxRecivePresenter : PopupRewardListPresenter
{
    protected override string TemplatePath => "Assets/Prefabs/Popup/Home/PresentBox/PopupReciveCheckView.prefab";
}
