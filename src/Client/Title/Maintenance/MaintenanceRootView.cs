/*
 * Gives the presenter of the maintenance screen its title pictures, texts and update button,
 * without deciding what they show.
 */
namespace VEM.Title;

public sealed class MaintenanceRootView : Component, IView
{
    /// <summary>The title's art by rating.</summary>
    [FromTemplate]
    SceneObject[] titleObjects = null!;

    [FromTemplate]
    VEMTextLabel titleText = null!;

    [FromTemplate]
    VEMTextLabel message = null!;

    [FromTemplate]
    ButtonWrapper updateButton = null!;

    public Observable<Unit> OnClickUpdateButton => updateButton.OnClick;

    public void SetTitle(GameRatingType rating)
    {
        // The rating's number is the index of its picture, so titleObjects must follow the order
        // of GameRatingType; a number without a picture hides them all.
        for (int i = 0; i < titleObjects.Length; i++)
            titleObjects[i].SetActive(i == (int)rating);
    }

    public void SetTitleText(string text) => titleText.SetText(text);

    public void SetMessage(string text) => message.SetText(text);

    public void EnableUpdateButton(bool isEnabled) => updateButton.Object.SetActive(isEnabled);
}
