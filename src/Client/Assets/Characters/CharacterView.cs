namespace VEM.Assets;

/// <summary>
/// The animated portrait of a character or sister: the body, effects before and behind it and a card, all in step. Show the body first,
/// because the other layers start at its time.
/// </summary>
[FromTemplate]
public sealed class CharacterView : Component
{
    const string Idle = "wait";

    SkeletonUiView? chara;

    [FromTemplate(Optional = true)]
    SkeletonUiView? frontEffect;

    [FromTemplate(Optional = true)]
    SkeletonUiView? backEffect;

    [FromTemplate(Optional = true)]
    SkeletonUiView? backEffect2;

    [FromTemplate(Optional = true)]
    SkeletonUiView? card;

    /// <summary>
    /// The path of the current character's second back effect. It is compared again after a load, because the character may have changed
    /// meanwhile.
    /// </summary>
    string? wantedBackEffect2;

    public SkeletonUiView? Chara => chara;
    public SkeletonUiView? FrontEffect => frontEffect;
    public SkeletonUiView? BackEffect => backEffect;
    public SkeletonUiView? BackEffect2 => backEffect2;
    public SkeletonUiView? Card => card;

    /// <summary>The playback speed of everything except the <see cref="Card"/>. A change only affects what is shown afterwards.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>The id of a character that is shown immediately, in her first form. For preview pictures of templates.</summary>
    public int Preview { get; set; }

    IEnumerable<SkeletonUiView> Layers => new[] { chara, frontEffect, backEffect, backEffect2, card }.OfType<SkeletonUiView>();

    protected override void Start()
    {
        if (Preview > 0)
            Show(new PictureModel().SetId(Preview).SetTransformed(false).SetFace("face1")).Forget();
    }

    /// <summary>Shows a character with those layers of the portrait that the model asks for.</summary>
    public async Task Show(IPictureModel picture)
    {
        if (!await UpdateBody(picture.GetCharaPath(), picture.GetFaceValue(), picture.GetHasWeaponValue(), isAdjust: true, hasCard: true))
            return;
        await Task.WhenAll(
            UpdateEffect(
                picture.GetHasEffectValue(),
                picture.GetFrontEffectPath(),
                picture.GetBackEffectPath(),
                "eff_1",
                picture.GetBack2EffectPath()
            ),
            UpdateCard(picture.GetHasCardValue(), picture.GetCardPath(), 0)
        );
    }

    /// <param name="transformed">Not used: the path already contains the form.</param>
    public Task UpdateChara(string? path, string? faceId, bool hasWeapon, bool transformed) =>
        UpdateBody(path, faceId, hasWeapon, isAdjust: true, hasCard: true);

    /// <summary>
    /// Shows the body for event screens and bosses. It has the position of the template: the table of adjustments isn't used.
    /// </summary>
    public Task UpdateEventChara(string? path, string? faceId, bool hasWeapon, bool transformed, bool isCard) =>
        UpdateBody(path, faceId, hasWeapon, isAdjust: false, isCard);

    public Task UpdateSister(string? path, string? faceId) => UpdateBody(path, faceId, hasWeapon: false, isAdjust: false, hasCard: false);

    /// <summary>Moves the view so that the sister's "sd_position" bone is at the position of the view's parent.</summary>
    public void CenterSister()
    {
        if (chara?.FindBone("sd_position") is { } bone)
            Place.LocalPosition = new Vector3(-new Vector2(bone.X, bone.Y) / chara.GetAssetScale(), 0);
    }

    /// <returns>False if there is no figure, or if another character was requested meanwhile.</returns>
    async Task<bool> UpdateBody(string? path, string? faceId, bool hasWeapon, bool isAdjust, bool hasCard)
    {
        if (chara is null || await chara.UpdateRender(path, isAdjust))
            return false;
        UpdateFace(faceId);
        float start = chara.SetAnimation(0, Idle, loop: true, random: true, 0);
        chara.SetAnimation(1, hasWeapon ? "weapon_1" : "weapon_0", loop: false, random: true, start);
        chara.SetAnimationSpeed(Speed);
        if (hasCard)
            SetCardPositon();
        return true;
    }

    /// <summary>Shows another face, if the body has it.</summary>
    public void UpdateFace(string? faceId)
    {
        chara?.SetSkin(faceId);
        chara?.SetSlotsToSetupPose();
    }

    /// <param name="arm">The animation of the character's right arm.</param>
    public void UpdateStance(string faceId, string arm)
    {
        UpdateFace(faceId);
        chara?.SetAnimation(1, arm, loop: false, random: false, 0);
    }

    public void UpdateEventFace(string? faceId) => UpdateFace(faceId);

    /// <param name="effectId">The animation that the effects play once on top of their idle loop.</param>
    public async Task UpdateEffect(bool hasEffect, string? frPath, string? bkPath, string effectId, string? bk2Path)
    {
        wantedBackEffect2 = hasEffect ? bk2Path : null;
        if (hasEffect)
            await Task.WhenAll(
                UpdateEffect(frontEffect, frPath, effectId),
                UpdateEffect(backEffect, bkPath, effectId),
                UpdateBackEffect2(bk2Path, effectId)
            );
        else
            Hide(frontEffect, backEffect, backEffect2);
    }

    async Task UpdateEffect(SkeletonUiView? layer, string? path, string effectId)
    {
        if (layer is null || await layer.UpdateRender(path, isAdjust: true))
            return;
        layer.SetAnimation(0, Idle, loop: true, random: true, BodyTime);
        layer.SetAnimation(1, effectId, loop: false, random: true, BodyTime);
        layer.SetAnimationSpeed(Speed);
        // `SetAnimation` for track 1 has advanced track 0 too, so set its time again.
        layer.SetTime(BodyTime);
    }

    /// <summary>Shows the second back effect if the character has one. Few do: a table lists them.</summary>
    async Task UpdateBackEffect2(string? path, string effectId)
    {
        Hide(backEffect2);
        if (path is null || SkeletonUiView.CharacterIdIn(path) is not { } id)
            return;
        if (await SkeletonCharaBackEffect.Has(id, Gone) && path == wantedBackEffect2)
            await UpdateEffect(backEffect2, path, effectId);
    }

    public async Task UpdateCard(bool hasCard, string? path, int attribute)
    {
        if (!hasCard)
            Hide(card);
        else if (card is not null && !await card.UpdateRender(path, isAdjust: true))
            card.SetAnimation(0, Idle, loop: true, random: true, BodyTime);
    }

    float BodyTime => chara?.GetTime() ?? 0;

    static void Hide(params SkeletonUiView?[] layers)
    {
        foreach (SkeletonUiView? layer in layers)
            layer?.Unload();
    }

    public void SetColor(SKColor color) => chara?.SetColor(color);

    /// <summary>Moves the card to the position where the body holds it.</summary>
    public void SetCardPositon()
    {
        if (chara?.FindBone("card_asset") is not { } bone)
        {
            VEMDebug.Log("card_asset bone is not found!!");
            return;
        }
        if (card is not null)
            card.Place.LocalPosition = new Vector3(new Vector2(bone.X, bone.Y) / chara.GetAssetScale(), card.Place.LocalPosition.Z);
    }

    public void Unload() => Hide([.. Layers]);
}
