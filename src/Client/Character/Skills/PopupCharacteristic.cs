namespace VEM.Character;

public sealed class PopupCharacteristicView : PopupViewBase
{
    [FromTemplate]
    ScrollingText CharacteristicText = null!;

    public override Task UpdateView(IModel model)
    {
        CharacteristicText.SetText(((PopupCharacteristicModel)model).CharacteristicText);
        return base.UpdateView(model);
    }
}
