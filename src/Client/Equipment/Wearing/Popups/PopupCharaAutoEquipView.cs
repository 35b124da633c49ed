namespace VEM.Equipment;

[FromTemplate]
public sealed class PopupCharaAutoEquipView : PopupViewBase
{
    /// <summary>One button for each priority, starting with <see cref="eCharaAutoPriority.HP"/>.</summary>
    ButtonWrapper[] priorities = [];

    /// <summary>The highlights of the buttons, in the order of <see cref="priorities"/>.</summary>
    SceneObject[] chosenLooks = [];

    public Observable<eCharaAutoPriority> OnClickPriority =>
        priorities.Select((button, index) => button.OnClick.WithoutDoubles().Select(_ => eCharaAutoPriority.HP + index)).Merge();

    public void UpdateSelect(eCharaAutoPriority select)
    {
        foreach ((int index, SceneObject look) in chosenLooks.Index())
            look.SetActive(eCharaAutoPriority.HP + index == select);
        btns[DialogButton.Yes].UpdateInteractable(select != eCharaAutoPriority.NON);
    }
}
