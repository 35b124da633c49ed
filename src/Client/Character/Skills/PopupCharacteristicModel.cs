/*
 * Holds the text that the popup for characteristics shows, passed on unchanged.
 */
namespace VEM.Character;

public sealed class PopupCharacteristicModel(string text) : ReadingPopupModel
{
    public string CharacteristicText => text;
}
