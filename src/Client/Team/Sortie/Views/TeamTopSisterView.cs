namespace VEM.Team;

/// <summary>One of a team's two places for sisters, with the text of her support skill.</summary>
[FromTemplate]
public sealed class TeamTopSisterView : Component
{
    CustomEventView touches = null!;
    CommonIconView face = null!;
    SceneObject signButton = null!;
    VEMTextLabel sisterName = null!;
    TeamTopTextScroll sisterText = null!;
    SceneObject usedMark = null!;

    public Observable<CustomEventData> OnClick => touches.OnClick;
    public Observable<CustomEventData> OnHold => touches.OnHold;

    public void Initialize() => touches.Initialize(CustomeEventType.Click, CustomeEventType.Hold);

    public void Show(SisterModel sister)
    {
        signButton.SetActive(sister.IllustId == 0);
        sisterName.SetText(sister.EffectRate > 0 ? $"{sister.Name} <color=#ffb070>{sister.EffectRate}%</color>" : sister.Name);
        sisterText.SetText(sister.SupportSkillModel.SkillDetail.Replace("\n", "/"));
        usedMark.SetActive(sister.IsUsed);
        face.SetRentalMarkEnable(sister.IsRental);
        face.ShowMember(sister);
    }
}
