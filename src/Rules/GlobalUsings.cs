global using VEM.Network.Domain;
