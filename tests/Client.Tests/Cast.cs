namespace VEM.Tests;

/// <summary>The ids of the characters and sisters that tests use by name.</summary>
static class Cast
{
    public const int Akari = 1001001,
        Ruri = 1002001,
        Kohaku = 1003001,
        Mashiro = 1004001,
        Jin = 1006001,
        Shion = 1007001,
        Uta = 1008001,
        Sora = 1009001,
        Yoru = 1010001,
        Minato = 1012001,
        Chitose = 1013001,
        Yume = 1014001,
        Hisui = 1016001;

    public const int Mariela = 2001001,
        Noetta = 2002001,
        Pirika = 2003001,
        Torte = 2004001,
        Vespera = 2005001,
        Mint = 2009001;
}
