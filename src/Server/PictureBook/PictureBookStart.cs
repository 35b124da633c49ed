namespace VEM.Server;

/// <summary>Marks most of the seasoned start's picture book as seen; only the latest entries are new.</summary>
sealed class PictureBookStart : IStartPart
{
    const int Unseen = 3;

    /// <summary>It runs after all parts that give characters and equipment.</summary>
    public int Order => int.MaxValue - 1;

    public void Prepare(Call call, Start start)
    {
        if (start != Start.Seasoned)
            return;
        foreach (OwnedCharacter owned in call.Player.Get<CharacterBook>().Characters.SkipLast(Unseen))
        {
            PictureBookCharacters.SeeVoices(call, owned.Who);
            PictureBookCharacters.SeeDirections(call, owned.Who);
        }
        call.Player.Get<CollectionBook>()
            .Equipment.UnionWith(call.Player.Get<EquipmentBook>().Pieces.SkipLast(Unseen).Select(piece => piece.Id));
    }
}
