/*
 * Lets a view show and voice a character without building asset paths itself. The setters return
 * the model, so calls can be chained, as CharacterView does with SetId, SetTransformed and SetFace
 * before it calls Show. Show then reads the body path, face and weapon flag, and once the body is
 * up, the effect and card flags with their paths.
 */
namespace VEM.Assets;

/// <summary>The appearance and the lines of a character or sister, with the paths of all assets.</summary>
public interface IPictureModel
{
    ReactiveProperty<int> Id { get; }
    ReactiveProperty<string?> Face { get; }
    ReactiveProperty<bool> Transformed { get; }
    ReactiveProperty<bool> HasWeapon { get; }
    ReactiveProperty<bool> HasEffect { get; }
    ReactiveProperty<bool> HasCard { get; }
    List<IReactionModel> Reactions { get; }
    List<IReactionModel> Greetings { get; }
    ReactiveProperty<string?> CharaName { get; }
    ReactiveProperty<bool> UseBalloon { get; }
    ReactiveProperty<List<string>?> BalloonTexts { get; }
    ReactiveProperty<CharaThumbPattern> ThumbPattern { get; }

    IPictureModel SetId(int id);
    IPictureModel SetFace(string? face);
    IPictureModel SetTransformed(bool transformed);
    IPictureModel SetHasWeapon(bool hasWeapon);
    IPictureModel SetHasEffect(bool hasEffect);
    IPictureModel SetHasCard(bool hasCard);
    /// <summary>
    /// PictureModel also rebuilds its priority lines here: those that share the highest priority,
    /// if that is above 1.
    /// </summary>
    IPictureModel SetReactions(List<IReactionModel> reactions);
    IPictureModel SetGreetings(List<IReactionModel> greetings);
    IPictureModel SetCharaName(string? name);
    IPictureModel SetUseBalloon(bool useBalloon);
    IPictureModel SetBalloonTexts(List<string>? texts);
    IPictureModel SetThumbPattern(CharaThumbPattern pattern);

    int GetIdValue();
    string? GetFaceValue();
    bool GetTransformedValue();
    bool GetHasWeaponValue();
    bool GetHasEffectValue();
    bool GetHasCardValue();

    /// <summary>
    /// Null in PictureModel while the id is 0, so set the id first.
    /// </summary>
    string? GetCharaPath();
    string? GetSisterPath();
    string? GetSDCharaPath();
    string? GetFrontEffectPath();
    string? GetBackEffectPath();
    string? GetBack2EffectPath();
    string? GetCardPath();

    bool GetUseBalloonValue();
    CharaThumbPattern GetThumbPatternValue();
    /// <summary>
    /// PictureModel returns an empty string for types other than the tall and icon ones.
    /// </summary>
    string GetThumbPath(CharaThumbType type);
    string GetSisterThumbPath(CharaThumbType type);
    List<string>? GetBalloonTextsValue();
    /// <summary>
    /// PictureModel removes a priority line once it has returned it, so repeated calls move on to
    /// the others; null if there are no lines.
    /// </summary>
    IReactionModel? GetReaction();
    IReactionModel GetReaction(int index);
    IReactionModel? GetGreeting();
    IReactionModel GetGreeting(int index);
    string? GetCharaNameValue();

    /// <summary>Returns the paths of the portrait's layers, so that screens can load them in advance.</summary>
    List<string> GetCharaPathList();
    List<string> GetVoicePathList();
    List<string> GetGreetingPathList();
}
