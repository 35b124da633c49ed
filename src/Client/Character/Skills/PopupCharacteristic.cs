/*
 * Carries one ready-made text to a scrolling label: the presenter ties model, view and prefab
 * together, and the view reads the text from the model it is given.
 */
namespace VEM.Character;

public sealed class PopupCharacteristicModel(string text) : ReadingPopupModel
{
    public string CharacteristicText => text;
}

[FromTemplate]
public sealed class PopupCharacteristicView : PopupViewBase
{
    ScrollingText CharacteristicText = null!;

    public override Task UpdateView(IModel model)
    {
        // The cast throws if the view gets another popup's model.
        CharacteristicText.SetText(((PopupCharacteristicModel)model).CharacteristicText);
        return base.UpdateView(model);
    }
}

/// <summary>Shows all of an enemy's characteristics.</summary>
public sealed class PopupCharacteristicPresenter()
    : PopupPresenterBase<PopupCharacteristicModel, PopupCharacteristicView>(
        "Assets/Prefabs/Popup/Preaparation/Chara/PopupCharacteristicDetail.prefab"
    );
