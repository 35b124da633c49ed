namespace VEM.Items;

/// <summary>Lists what a <see cref="PopupGetItemResultModel"/> tells of.</summary>
public sealed class PopupGetItemResultPresenter() : PopupRewardListPresenter("Assets/Prefabs/Popup/Common/PopupGetItemResult.prefab");
