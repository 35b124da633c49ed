namespace VEM.Assets;

public partial class PictureModel : ModelBase, IPictureModel
{
    /// <summary>The character's or sister's id; 0 for none.</summary>
    public ReactiveProperty<int> Id { get; } = new();

    /// <summary>The name of the face, such as "face1".</summary>
    public ReactiveProperty<string?> Face { get; } = new();

    /// <summary>Whether the character is shown in the transformed form.</summary>
    public ReactiveProperty<bool> Transformed { get; } = new(true);
    public ReactiveProperty<bool> HasWeapon { get; } = new(true);
    public ReactiveProperty<bool> HasEffect { get; } = new(true);
    public ReactiveProperty<bool> HasCard { get; } = new(true);
    public ReactiveProperty<string?> CharaName { get; } = new();
    public ReactiveProperty<bool> UseBalloon { get; } = new();
    public ReactiveProperty<List<string>?> BalloonTexts { get; } = new();
    public ReactiveProperty<CharaThumbPattern> ThumbPattern { get; } = new();

    public IPictureModel SetId(int id) => Set(Id, id);

    public IPictureModel SetFace(string? face) => Set(Face, face);

    public IPictureModel SetTransformed(bool transformed) => Set(Transformed, transformed);

    public IPictureModel SetHasWeapon(bool hasWeapon) => Set(HasWeapon, hasWeapon);

    public IPictureModel SetHasEffect(bool hasEffect) => Set(HasEffect, hasEffect);

    public IPictureModel SetHasCard(bool hasCard) => Set(HasCard, hasCard);

    public IPictureModel SetCharaName(string? name) => Set(CharaName, name);

    public IPictureModel SetUseBalloon(bool useBalloon) => Set(UseBalloon, useBalloon);

    public IPictureModel SetBalloonTexts(List<string>? texts) => Set(BalloonTexts, texts);

    public IPictureModel SetThumbPattern(CharaThumbPattern pattern) => Set(ThumbPattern, pattern);

    PictureModel Set<T>(ReactiveProperty<T> property, T value)
    {
        property.Value = value;
        return this;
    }

    public int GetIdValue() => Id.Value;

    public string? GetFaceValue() => Face.Value;

    public bool GetTransformedValue() => Transformed.Value;

    public bool GetHasWeaponValue() => HasWeapon.Value;

    public bool GetHasEffectValue() => HasEffect.Value;

    public bool GetHasCardValue() => HasCard.Value;

    public string? GetCharaNameValue() => CharaName.Value;

    public bool GetUseBalloonValue() => UseBalloon.Value;

    public List<string>? GetBalloonTextsValue() => BalloonTexts.Value;

    public CharaThumbPattern GetThumbPatternValue() => ThumbPattern.Value;
}
