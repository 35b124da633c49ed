namespace VEM.Equipment;

[FromTemplate]
public sealed class PopupCharaAutoEquipView : PopupViewBase
{
    /// <summary>From <see cref="eCharaAutoPriority.HP"/> on.</summary>
    ButtonWrapper[] priorities = [];

    /// <summary>One for each of the priorities.</summary>
    SceneObject[] chosenLooks = [];

    public Observable<eCharaAutoPriority> OnClickPriority =>
        priorities.Select((button, index) => button.OnClick.Select(_ => eCharaAutoPriority.HP + index)).Merge();

    public void UpdateSelect(eCharaAutoPriority select)
    {
        foreach ((int index, SceneObject look) in chosenLooks.Index())
            look.SetActive(eCharaAutoPriority.HP + index == select);
        btns[DialogButton.Yes].UpdateInteractable(select != eCharaAutoPriority.NON);
    }
}
