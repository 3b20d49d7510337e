return Qvx.Studio.Commands.run(args);
