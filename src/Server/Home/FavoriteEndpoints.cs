using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>Lets players choose the characters on their home screen.</summary>
sealed class FavoriteEndpoints : IEndpoints
{
    /// <summary>School uniform and battle dress.</summary>
    static readonly int[] views = [1, 2];

    public void Add(EndpointTable table)
    {
        table.On(ApiName.HomeUnitList, List);
        table.On<HomeUnitChangeRequestEntity, HomeUnitChangeResultEntity>(ApiName.HomeUnitChange, Change);
        table.On(ApiName.HomeUnitOnly, Show);
    }

    static HomeUnitListResultEntity List(Call call) =>
        new() { set_unit_list = Places(call), unit_list = [.. call.Player.Get<CharacterBook>().Characters.Select(Describe)] };

    static FavoritUnit Describe(OwnedCharacter owned)
    {
        Character who = owned.Who;
        return new FavoritUnit
        {
            character_id = who.CharacterId,
            unit_id = who.Id,
            rarity = owned.Stars,
            unit_illust_id = who.Id,
            character_name = who.Name,
            unit_name = who.Nickname,
        };
    }

    static SetFavoritUnit[] Places(Call call) =>
        [
            .. call
                .Player.Get<HomePlaceBook>()
                .Characters.OrderBy(place => place.Key)
                .Select(place => new SetFavoritUnit
                {
                    post_type = place.Key,
                    unit_id = place.Value.Id,
                    unit_view_type = place.Value.View,
                }),
        ];

    static HomeUnitChangeResultEntity Change(Call call, HomeUnitChangeRequestEntity request)
    {
        var places = call.Player.Get<HomePlaceBook>();
        bool isAnybody = request.unit_id == 0;
        bool isOwned = call.Player.Get<CharacterBook>().Find(request.unit_id) is not null && views.Contains(request.unit_view_type);
        if (!places.Characters.ContainsKey(request.post_type) || !(isAnybody || isOwned))
            throw Refusal.Notice("そのキャラは設定できません。");
        places.Put(request.post_type, isAnybody ? HomePlace.Anybody : new HomePlace(request.unit_id, request.unit_view_type));
        call.Did(DeedKind.FavoriteChosen, request.unit_id);
        return new() { set_unit_list = Places(call) };
    }

    static HomeUnitOnlyResultEntity Show(Call call) => new() { home_unit_list = HomeCharacters.List(call) };
}
