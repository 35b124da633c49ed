namespace VEM.Team;

/// <summary>The view of the preparation hub: the guide, and three buttons that look like doors.</summary>
[FromTemplate]
public sealed class PreapartionTopView : Component, IView
{
    [FromTemplate]
    public GuideView guide { get; private set; } = null!;

    /// <summary>The buttons, by <see cref="PreparationBtnType"/>.</summary>
    List<ButtonWrapper> btns = [];

    /// <summary>The animation in which the buttons rise, one after the other.</summary>
    TimelinePlayer entrance = null!;

    public Observable<PreparationBtnType> OnClickBtn => OfDoors(button => button.OnClick);
    public Observable<PreparationBtnType> OnEnter => OfDoors(button => button.OnEnter);
    public Observable<PreparationBtnType> OnExit => OfDoors(button => button.OnExit);
    public Observable<PreparationBtnType> OnHold => OfDoors(button => button.OnHold);

    Observable<PreparationBtnType> OfDoors<T>(Func<ButtonWrapper, Observable<T>> touches) =>
        btns.Select((button, door) => touches(button).Select(_ => (PreparationBtnType)door)).Merge();

    public void Initialize() => Object.GetOrAdd<CanvasGroup>().Alpha = 0;

    public void UpdateBadge(PreparationTopEntity entity)
    {
        btns[(int)PreparationBtnType.Chara].UpdateBadge(entity.chara_batch.IsSet());
        btns[(int)PreparationBtnType.Equip].UpdateBadge(entity.equip_batch.IsSet());
    }

    public void Show()
    {
        Object.GetOrAdd<CanvasGroup>().Alpha = 1;
        entrance.Play();
    }
}
