namespace VEM.Network.Domain;

public class PictureBookEquipNoticeRepository : EmptyRepository;

/// <summary>Tells the server that the player has seen the new entries of a character.</summary>
public class PictureBookUnitNoticeRequest : IRequest<PictureBookUnitNoticeRepository>
{
    public int unit_id;

    /// <summary>1 voices, 2 directions.</summary>
    public int check_type;
}

public class PictureBookUnitNoticeRepository : EmptyRepository;

/// <summary>Tells the server that the player has seen the new stills.</summary>
public class PictureBookAlubumNoticeRequest : IRequest<PictureBookAlbumNoticeRepository>
{
    /// <summary>1 stories, 2 characters.</summary>
    public int check_type;
}

public class PictureBookAlbumNoticeRepository : EmptyRepository;
