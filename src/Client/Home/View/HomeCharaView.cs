namespace VEM.Home;

/// <summary>One of the characters on the home screen, with the button of its story.</summary>
[FromTemplate]
public class HomeCharaView : Component
{
    const string ShadowPicture = "Assets/AssetBundles/Sprites/HomeShade/ch_shadow.png";

    CharacterView chara = null!;
    ButtonWrapper advBtn = null!;
    Image advBtnRender = null!;

    /// <summary>The button's icons: for a story that was played, and for a new one.</summary>
    [FromTemplate]
    Sprite[] advBtnSrcs = null!;

    SceneObject charaTrigger = null!;
    SceneObject buttonRoot = null!;
    SpriteView shadow = null!;
    SceneObject balloon = null!;
    VEMTextLabel words = null!;

    readonly Subject<PointerEvent> onClickChara = new();

    public Observable<Unit> OnClickAdvBtn => advBtn.OnClick;
    public Observable<PointerEvent> OnClickChara => onClickChara;

    /// <summary>Whether the character is still jumping because of a tap.</summary>
    public bool IsTapAction { get; private set; }

    public virtual void Initialize()
    {
        charaTrigger.GetOrAdd<PressTrigger>().Click += onClickChara.OnNext;
        shadow.UpdateRender(ShadowPicture).Forget();
    }

    public Task UpdateChara(string? path, string? faceId, bool hasWeapon, bool transformed) =>
        chara.UpdateChara(path, faceId, hasWeapon, transformed);

    public void UnloadChara() => chara.Unload();

    public void UpdateFace(string? faceId) => chara.UpdateFace(faceId);

    /// <summary>Shows a text in the character's speech balloon. An empty text hides the balloon.</summary>
    public void Say(string text)
    {
        words.SetText(text);
        balloon.SetActive(text.Length > 0);
        if (text.Length > 0)
            UIUtility.Scale(balloon, 0.25f, 0.3f, 1, null, Ease.OutBack);
    }

    /// <summary>Lets the character jump.</summary>
    public void DoTapAction()
    {
        SceneObject body = chara.Object;
        GameLoop.Current.Motion.Stop(body);
        IsTapAction = true;
        float rest = body.Place.LocalPosition.Y;
        Leap(0.1f, rest, rest + 20, () => Leap(0.1f, rest + 20, rest - 5, () => Leap(0.3f, rest - 5, rest, () => IsTapAction = false)));

        void Leap(float time, float from, float to, Action next) => UIUtility.SlideVertical(body, time, next, from, to, Ease.InOutQuad);
    }

    public void UpdateColor(SKColor color, SKColor shadowColor)
    {
        chara.SetColor(color);
        shadow.UpdateColor(shadowColor);
    }

    public void UpdateActiveAdvBtn(bool active, bool isNotPlayed)
    {
        advBtn.Object.SetActive(active);
        advBtnRender.Sprite = advBtnSrcs[isNotPlayed ? 1 : 0];
    }

    public void UpdateActiveButtonRoot(bool active) => buttonRoot.SetActive(active);
}
