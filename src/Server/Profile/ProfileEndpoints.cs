/*
 * Serves profiles and lent characters, and stores the player's choice of favourite. Find turns the
 * requested open id into a person, and ProfileEntities does the conversion for accounts and
 * residents alike. Choices offers what Choose accepts: the characters in the player's own
 * CharacterBook.
 */
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>Shows profiles, and lets players choose the character on their own.</summary>
sealed class ProfileEndpoints : IEndpoints
{
    public void Add(EndpointTable table)
    {
        table.On<ProfileDataRequest, ProfileDataEntity>(ApiName.ProfileData, (call, request) =>
            call.ProfileOf(Find(call, request.open_id))
        );
        table.On<ProfileUnitDetailRequest, UnitEntity>(ApiName.ProfileCharaDetail, (call, request) =>
            call.LentBy(Find(call, request.open_id))
        );
        table.On(ApiName.ProfileCharaList, Choices);
        table.On<ProfileChangeCharaRequest, ProfileChangeCharaEntity>(ApiName.ProfileCharaChange, Choose);
    }

    /// <summary>
    /// An empty id or "0" stands for the caller, so the client can ask for its own profile without
    /// knowing its id.
    /// </summary>
    static Person Find(Call call, string openId) =>
        call.FindPerson(openId is "" or "0" ? call.Player.OpenId : openId) ?? throw Refusal.Notice("プレイヤーは見つかりませんでした。");

    /// <summary>
    /// All frames are listed, including those not owned; is_have tells them apart.
    /// </summary>
    static ProfileCharaListEntity Choices(Call call) =>
        new()
        {
            unit_list = [.. call.Player.Get<CharacterBook>().Characters.Select(owned => AsChoice(owned.Who))],
            is_release_icon_frame = 1,
            icon_frame_list = [.. FrameTable.All.Select(frame => FrameEndpoints.Describe<ProfileIconFrameDataEntity>(call, frame))],
        };

    static ProfileUnitDataEntity AsChoice(Character who) =>
        new()
        {
            unit_id = who.Id,
            unit_illust_id = who.Id,
            character_name = who.Name,
            unit_name = who.Nickname,
        };

    static ProfileChangeCharaEntity Choose(Call call, ProfileChangeCharaRequest request)
    {
        // Both values are checked before either is stored, so the profile can't point to a
        // character the player lacks or to a form other than 1 and 2.
        if (call.Player.Get<CharacterBook>().Find(request.unit_id) is null || request.unit_view_type is not (1 or 2))
            throw Refusal.Notice("そのキャラクターは設定できません。");
        var profile = call.Player.Get<ProfileBook>();
        (profile.Favorite, profile.FavoriteForm) = (request.unit_id, request.unit_view_type);
        call.Did(DeedKind.ProfileEdited);
        call.Did(DeedKind.FavoriteChosen, request.unit_id);
        // The person is looked up after the profile was written, so the answer is built from the
        // new choice.
        return new() { profile_unit = Find(call, call.Player.OpenId).AsProfileUnit() };
    }
}
